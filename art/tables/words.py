"""Short words for rows of the tables, and how they become files."""
import json
import os
import re

ASSETS = os.path.join(os.path.dirname(__file__), '..', '..', 'assets')
HERE = os.path.dirname(__file__)
LANGUAGES = ['English', 'Chinese_Simplified', 'Chinese_Traditional', 'Indonesian', 'German', 'Spanish', 'French', 'Italian',
             'Portuguese', 'Russian', 'Turkish', 'Japanese', 'Korean', 'Arabic', 'Thai']


def texts(name):
    """A table of translations: key -> one text a language."""
    table = {}
    with open(os.path.join(HERE, 'texts', name + '.txt'), encoding='utf-8') as lines:
        for line in lines:
            if line.startswith('#') or not line.strip():
                continue
            key, *cells = [cell.strip() for cell in line.split(' | ')]
            assert len(cells) == len(LANGUAGES) and all(cells), key
            table[key] = cells
    return table


def filled(cells, number, mark='#'):
    return [cell.replace(mark, str(number)) for cell in cells]


def compact(value):
    return json.dumps(value, ensure_ascii=False, separators=(',', ':'))


def write(path, table):
    """One row a line, so that a change shows as what it is."""
    path = os.path.join(ASSETS, path + '.json')
    os.makedirs(os.path.dirname(path), exist_ok=True)

    def rows(value, indent):
        pad = ' ' * (indent + 2)
        if isinstance(value, dict) and value:
            return '{\n' + ',\n'.join(f'{pad}{compact(k)}: {rows(v, indent + 2) if indent == 0 and isinstance(v, list) else spaced(v)}'
                                      for k, v in value.items()) + '\n' + ' ' * indent + '}'
        if isinstance(value, list) and value and isinstance(value[0], (dict, list, str)):
            return '[\n' + ',\n'.join(pad + spaced(v) for v in value) + '\n' + ' ' * indent + ']'
        return spaced(value)

    def spaced(value):
        return json.dumps(value, ensure_ascii=False)

    with open(path, 'w', encoding='utf-8') as file:
        file.write(rows(table, 0) + '\n')


def write_texts(name, table):
    write('Text/language/' + name, {key: dict(zip(LANGUAGES, cells)) for key, cells in table.items()})


# ---- rows

INGREDIENTS = dict(C='Cereal', M='Meat', V='Vegetable', D='Dairy', S='Seafood', E='Egg')


def goods(text):
    """'Coin 200' or 'Q_haidao 3' as a reward line."""
    name, number = text.split()
    kind = ('Money' if name in ('Coin', 'Gem') else 'Ingredient' if name in INGREDIENTS.values()
            else 'Symbol' if re.match('[QBT]_', name) else 'BoxKey' if name.endswith('Key') else 'CardBox' if name in ('EpicBox', 'LegendBox')
            else 'CardBag' if name.startswith(('CardBag', 'BoxBag')) else name)
    return kind, name, int(number)


def card(text, weight=0, **more):
    """'Coin 200', 'Meat 3', 'Q_haidao 2' or 'CardBag3 1' as a weighted entry."""
    kind, name, number = goods(text)
    row = {'type': dict(Money=name, Symbol='CharSymbol', HeadCointoBag='HeadCoinToBag').get(kind, kind), 'rewardNum': number}
    if kind == 'Ingredient':
        row['ingredientType'] = name
    if kind == 'Symbol':
        row['characterSymbolType'] = name
    if kind == 'CardBag':
        row['cardbagtype'] = name
    if weight:
        row['percentNum'] = weight
    return row | more

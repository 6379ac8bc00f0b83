#!/usr/bin/env python3
"""Writes the game's tables and their texts into assets. Change the numbers in the files beside this one, then run it."""
import cards
import cities
import food
import missions
import roster

for table in (food, roster, cards, missions, cities):
    table.build()

"""The whole menu: each of these files adds its dishes."""
import dishes_bowls
import dishes_desserts
import dishes_drinks
import dishes_mains
import dishes_plates
import dishes_pots
import dishes_regional
import dishes_snacks
import dishes_south
import dishes_sweets
import dishes_world
from menu import GROUNDS, MENU

__all__ = ['GROUNDS', 'MENU']

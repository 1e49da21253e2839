/*
 * Gives the Dutch labels of the top bar and the bottom tabs; the inbox tab adds a badge text that
 * takes a count.
 */
import { title } from '../entries';

/**
 * The title fields are spread into inbox so that badgeA11yLabel can sit beside them; with count 3
 * it reads "3 nieuwe berichten".
 */
export const nav = {
  topBarNav: {
    back: title('Terug'),
    done: title('Klaar'),
    share: title('Delen'),
    filter: title('Filter'),
  },
  bottomNav: {
    home: title('Overzicht'),
    inbox: { ...title('Brievenbus'), badgeA11yLabel: '{{count}} nieuwe berichten' },
    wallet: title('Wallet'),
    contact: title('Contact'),
    profile: title('Profiel'),
  },
};

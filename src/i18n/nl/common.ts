import { title } from '../entries';

export const common = {
  general: {
    loading: 'Aan het laden',
    back: title('Terug'),
  },
  days: {
    monday: 'Maandag',
    tuesday: 'Dinsdag',
    wednesday: 'Woensdag',
    thursday: 'Donderdag',
    friday: 'Vrijdag',
    saturday: 'Zaterdag',
    sunday: 'Zondag',
  },
};

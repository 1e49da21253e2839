import type { Person } from '@/store';

type Names = Pick<Person, 'usedFirstName' | 'firstNames' | 'lastNames'>;

const parts = ({ usedFirstName, firstNames, lastNames }: Names) =>
  [usedFirstName || firstNames?.[0], lastNames?.join(' ')].flatMap((part) => part || []);

export const fullName = (person: Names) => parts(person).join(' ');

export const initials = (person: Names) =>
  parts(person)
    .map((part) => part.charAt(0).toUpperCase())
    .join('');

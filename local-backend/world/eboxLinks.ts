import { remembered } from '../state.ts';
import type { Citizen } from './citizens.ts';

const changes = remembered(() => new Map<Citizen, boolean>());

export const isEboxLinked = (citizen: Citizen) => changes().get(citizen) ?? citizen.person.eboxActive;
export const setEboxLinked = (citizen: Citizen, isLinked: boolean) => void changes().set(citizen, isLinked);

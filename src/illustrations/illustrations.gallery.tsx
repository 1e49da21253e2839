/*
 * Turns the exported pictures into gallery entries, titled by export name and rendered without
 * props.
 */
import type { ComponentType } from 'react';

import * as logos from './logos';

import * as illustrations from '.';

/**
 * A name in both modules, such as Uit, gives one entry.
 */
const pictures: Record<string, ComponentType> = { ...illustrations, ...logos };

export default Object.entries(pictures).map(([title, Picture]) => ({ title, render: () => <Picture /> }));

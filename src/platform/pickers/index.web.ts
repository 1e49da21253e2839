import { answers } from '../simulated';
import type { Pickers } from './types';

export const pickFile: Pickers['pickFile'] = async () => answers.file;
export const pickPictures: Pickers['pickPictures'] = async () => answers.pictures;
export const takePicture: Pickers['takePicture'] = async () => answers.pictures[0] ?? null;

export * from './fileNames';
export * from './folders';

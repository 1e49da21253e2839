export * from './KsUiBadge';

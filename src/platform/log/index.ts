import { isCollecting, log as addToCrashReport } from '../crash';

const levels = ['debug', 'info', 'warn', 'error'] as const;
type Level = (typeof levels)[number];
type Write = (...parts: unknown[]) => void;

export type Logger = Record<'debug' | 'log' | 'info' | 'warn' | 'error', Write> & {
  setScope(scope: string): Omit<Logger, 'setScope'>;
};

const lowestPrinted: Level = 'error';

/** ANSI colours of the scopes and levels in the development console. */
const colors: Record<string, number> = { APP: 35, TESTS: 32, INFO: 94, WARN: 93, ERROR: 91 };
// Under Jest, where `__DEV__` is true as well, the text stays plain.
const inColor = (label: string) =>
  process.env.NODE_ENV === 'development' && colors[label]
    ? `\u001b[${colors[label]}m${label}\u001b[0m`
    : label;

const toText = (part: unknown) => {
  if (typeof part === 'string') return part;
  if (part instanceof Error) return `${part.name}: ${part.message}`;
  try {
    return JSON.stringify(part) ?? String(part);
  } catch {
    return String(part);
  }
};

const operations = (scope: string): Omit<Logger, 'setScope'> => {
  const at =
    (level: Level): Write =>
    (...parts) => {
      if (levels.indexOf(level) < levels.indexOf(lowestPrinted)) return;
      const labels = [scope, level.toUpperCase()].map(inColor);
      const text = [new Date().toISOString(), ...labels, ...parts.map(toText)].filter(Boolean).join(' ');
      console[level](text);
      if (level === 'error' && isCollecting()) addToCrashReport(text);
    };
  return { debug: at('debug'), log: at('info'), info: at('info'), warn: at('warn'), error: at('error') };
};

/** A logger for one feature. Never log a token, a register number or a document. */
export const createLogger = (scope = ''): Logger => ({
  ...operations(scope),
  setScope: (other) => operations(scope || other),
});

export const AppLogger = createLogger('APP');
export const TestLogger = createLogger('TESTS');

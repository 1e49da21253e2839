import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';

import { now } from './clock.ts';
import { type Call, Refusal } from './routing.ts';
import type { CitizenName } from './world/citizens.ts';

/** A token's purpose. A token is rejected for any other. */
type Use = 'code' | 'refresh' | 'access' | 'web';

type Claims = { sub: CitizenName; use: Use; jti: string; iat: number; exp: number; [claim: string]: unknown };

// A new key at every start, so earlier sessions are rejected and the app asks to sign in again.
const key = randomBytes(32);
const spent = new Set<string>();

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signatureOf = (text: string) => createHmac('sha256', key).update(text).digest();
export const inSeconds = (lifetime: number) => Math.floor(now().getTime() / 1000) + lifetime;

/** A JSON Web Token for a citizen, with a lifetime in seconds. */
export function issue(use: Use, citizen: CitizenName, lifetime: number, more: Record<string, unknown> = {}) {
  const claims = {
    ...more,
    sub: citizen,
    use,
    jti: randomUUID(),
    iat: inSeconds(0),
    exp: inSeconds(lifetime),
  };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${signatureOf(text).toString('base64url')}`;
}

export function read(use: Use, token: unknown) {
  const [header, payload, signature = ''] = String(token).split('.');
  const wanted = signatureOf(`${header}.${payload}`);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== wanted.length || !timingSafeEqual(given, wanted))
    throw new Refusal(401, 'Unknown token');
  const claims = JSON.parse(Buffer.from(payload!, 'base64url').toString()) as Claims;
  if (claims.use !== use) throw new Refusal(401, `Expected a token for ${use}`);
  if (claims.exp <= inSeconds(0)) throw new Refusal(401, 'The token has expired');
  return claims;
}

/** Reads the token in a call's "authorization" header. */
export const readBearer = (use: Use, { headers }: Pick<Call, 'headers'>) =>
  read(use, headers.authorization?.replace(/^Bearer /i, ''));

/** Reads a single-use token and invalidates it. */
export function spend(use: Use, token: unknown) {
  const claims = read(use, token);
  if (spent.has(claims.jti)) throw new Refusal(401, 'The token was used before');
  spent.add(claims.jti);
  return claims;
}

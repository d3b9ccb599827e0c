import { env } from '../config/env';

// Wider than what this build's record holds: it is compiled in for one environment.
const name: string = env.name;

export function isProdEnv(): boolean {
  return name === 'PROD';
}

export function isDevEnv(): boolean {
  return name === 'DEV';
}

export const envNames = {
  dev: 'Development',
  demo: 'Demo',
  stage: 'Acceptance',
  prod: 'Production',
  custom: 'Custom',
  test: 'Test',
}

/** France also has "review", which has no display name. */
export type Env = keyof typeof envNames | 'review'

const hasName = (env: unknown): env is keyof typeof envNames =>
  typeof env === 'string' && Object.hasOwn(envNames, env)

export const getEnvName = (env: string) => (hasName(env) ? envNames[env] : '')

export function assertEnvName(value: unknown): asserts value is keyof typeof envNames {
  if (!hasName(value)) throw new Error(`Invalid env: ${value}`)
}

/** The environment of the build. Staff choose another in the preferences. */
export const getEnv = (): Env => 'prod'

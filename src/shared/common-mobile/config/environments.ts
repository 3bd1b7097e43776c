import { Platform } from 'react-native'
import { isInternalBuild } from '@/platform/settings'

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

/**
 * "custom" takes any host. In the stores' build, whoever has the phone for a minute could so have the next sign-in sent to a
 * server of their own.
 */
export const isEnvOffered = (env: Env) => env !== 'custom' || Platform.OS === 'web' || isInternalBuild

export const getEnvName = (env: string) => (hasName(env) ? envNames[env] : '')

/** The environment of the build. Staff choose another in the preferences. */
export const getEnv = (): Env => 'prod'

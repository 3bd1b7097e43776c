import { useMemo } from 'react'
import { useLatest } from '@/foundation/hooks'
import type { FieldShapes } from './shape'
import { query, url, type CallerOptions } from './endpoints'

export const GlobalFeatureFlags = {
  IntercomMigrationBe: 'new_intercom_workspace_be_web',
  IntercomMigrationEs: 'new_intercom_workspace_es_web',
  InoDistributionQueues: 'fr_ino_distribution_queues',
} as const
export type GlobalFeatureFlags = (typeof GlobalFeatureFlags)[keyof typeof GlobalFeatureFlags]

export const GLOBAL_FEATURE_FLAGS_QUERY_KEY = 'GLOBAL_FEATURE_FLAGS_QUERY'
export const GLOBAL_FEATURE_FLAG_BY_NAME_QUERY_KEY = 'GLOBAL_FEATURE_FLAG_BY_NAME_QUERY'

export interface GlobalFeatureFlag {
  name: string
  featureMetadata?: Record<string, unknown>
}

const flagShape: FieldShapes<GlobalFeatureFlag> = { name: 'string', 'featureMetadata?': { '*': 'unknown' } }

/** The server lists the enabled flags only. */
export const useGlobalFeatureFlagsQuery = query(() => ({
  key: [GLOBAL_FEATURE_FLAGS_QUERY_KEY],
  get: url<GlobalFeatureFlag[]>`/global_services/feature_flags`,
  shape: [flagShape],
}))

export const useGlobalFeatureFlagByNameQuery = query((name: string) => ({
  key: [GLOBAL_FEATURE_FLAG_BY_NAME_QUERY_KEY, name],
  get: url<GlobalFeatureFlag>`/global_services/feature_flags/by_name/${name}`,
  shape: flagShape,
}))

/** The two functions keep their identity and read the latest list; the record changes with the list. */
export function useFlagReader(data: GlobalFeatureFlag[] | undefined) {
  const latest = useLatest(data)
  const lookups = useMemo(() => {
    const find = (name: string) => latest.current?.find((flag) => flag.name === name)
    return {
      isEnabled: (name: string) => find(name) !== undefined,
      getMetadata: (name: string) => find(name)?.featureMetadata,
    }
  }, [latest])
  return useMemo(() => ({ ...lookups, areFeatureFlagsLoaded: data !== undefined }), [lookups, data])
}

export const useGlobalFeatureFlags = (options?: CallerOptions<GlobalFeatureFlag[]>) =>
  useFlagReader(useGlobalFeatureFlagsQuery(options).data)

import { useLayoutEffect, type ReactNode } from 'react'
import { useFlagReader, useGlobalFeatureFlagsQuery } from '@/api-sdk/core'
import { pageChat } from '@/platform/pageChat'
import { useConfig } from './config'

const unknownYet = {
  isLoading: true,
  intercomAppId: '',
  intercomClaimsAppId: '',
  intercomApiBase: '',
  intercomUrlBase: '',
  intercomWorkspaceRegion: '',
}

export type WorkspaceDetails = typeof unknownYet
type Overrides = Partial<Omit<WorkspaceDetails, 'isLoading'>>

/** The insurer moves its support from an American workspace to a European one, country by country. */
export function useIntercomWorkspaceDetails(overrides?: Overrides): WorkspaceDetails {
  const config = useConfig()
  const flags = useGlobalFeatureFlagsQuery({ enabled: !overrides })
  const { isEnabled, areFeatureFlagsLoaded } = useFlagReader(flags.data)
  if (overrides) return { ...unknownYet, isLoading: false, ...overrides }
  // Without the list nobody can be reached, and the page does without support.
  if (!areFeatureFlagsLoaded) return { ...unknownYet, isLoading: !flags.isError }
  const isNew = isEnabled(config.NEW_INTERCOM_WORKSPACE_FLAG)
  const read = (name: 'APP_ID' | 'CLAIMS_APP_ID' | 'API_BASE' | 'URL_BASE') =>
    isNew ? config[`INTERCOM_${name}`] : config[`LEGACY_INTERCOM_${name}`]
  return {
    isLoading: false,
    intercomAppId: read('APP_ID'),
    intercomClaimsAppId: read('CLAIMS_APP_ID'),
    intercomApiBase: read('API_BASE'),
    intercomUrlBase: read('URL_BASE'),
    intercomWorkspaceRegion: isNew ? 'eu' : 'us',
  }
}

/** Draws nothing until the workspace is known: a messenger can't change it later. */
export function IntercomProvider({ overrides, children }: { overrides?: Overrides; children: ReactNode }) {
  const { isLoading, intercomAppId: appId, intercomApiBase: apiBase } = useIntercomWorkspaceDetails(overrides)
  // What is drawn below may start the messenger in its own effect.
  useLayoutEffect(() => {
    if (appId) pageChat.start({ appId, apiBase })
  }, [appId, apiBase])
  return isLoading ? null : children
}

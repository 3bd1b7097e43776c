import { useMemo } from 'react'
import { useEyewearCampaignsQuery } from '@/api-sdk/fr/glasses'
import { useFrames } from '../../../../shopping/glasses/useFrames'
import { extractCampaigns } from './campaigns'
import { extractFrameGroups } from './groups'

/** All frames with their colours and campaigns, which are no reason to wait. */
export function useGlassesCatalogue() {
  const { adultFrames, kidFrames, query } = useFrames()
  const campaigns = useEyewearCampaignsQuery().data
  const adultGroups = useMemo(() => extractFrameGroups(adultFrames), [adultFrames])
  const kidGroups = useMemo(() => extractFrameGroups(kidFrames), [kidFrames])
  const { campaignsByFrameId } = useMemo(
    () => extractCampaigns({ campaigns, frames: query.data }),
    [campaigns, query.data],
  )
  return { query, adultFrames, adultGroups, kidFrames, kidGroups, campaignsByFrameId }
}

import type { EyewearCampaign, EyewearFrame } from '@/api-sdk/fr/glasses'

interface Asked {
  campaigns: readonly EyewearCampaign[] | undefined
  frames: readonly EyewearFrame[] | undefined
}

/** Which campaigns put a frame forward, by the traits that it has. Of two for one trait the later counts. */
export function extractCampaigns({ campaigns = [], frames = [] }: Asked) {
  const byTrait = new Map(campaigns.map((campaign) => [campaign.trait, campaign]))
  const campaignsByFrameId: Record<number, EyewearCampaign[]> = {}
  const framesByCampaignName: Record<string, EyewearFrame[]> = {}
  for (const frame of frames) {
    const mine = frame.traits.flatMap((trait) => byTrait.get(trait) ?? [])
    campaignsByFrameId[frame.id] = mine
    for (const { name } of mine) (framesByCampaignName[name] ??= []).push(frame)
  }
  return {
    availableCampaigns: campaigns.filter(({ name }) => framesByCampaignName[name]),
    campaignsByFrameId,
    framesByCampaignName,
  }
}

export type CampaignsByFrameId = ReturnType<typeof extractCampaigns>['campaignsByFrameId']

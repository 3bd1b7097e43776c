import type { EyewearCampaign } from '@/api-sdk/fr/glasses'

interface Props {
  campaign: EyewearCampaign | undefined
  context: 'catalog' | 'product'
}

export function EyewearCampaignBanner(_: Props) {
  return null
}

import type { ContentSpace } from '@/platform/contentService'
import { frConfig } from '../../config'

export const helpSpace: ContentSpace = {
  host: frConfig.CONTENTFUL_HOST,
  space: frConfig.CONTENTFUL_HELP_CENTER_SPACE,
  accessToken: frConfig.CONTENTFUL_HELP_CENTER_ACCESS_TOKEN,
}

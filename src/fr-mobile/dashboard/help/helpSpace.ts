import { assetAddress, type ContentSpace } from '@/platform/contentService'
import { frConfig } from '../../config'
import type { AssetFile } from './content'

export const helpSpace: ContentSpace = {
  host: frConfig.CONTENTFUL_HOST,
  space: frConfig.CONTENTFUL_HELP_CENTER_SPACE,
  accessToken: frConfig.CONTENTFUL_HELP_CENTER_ACCESS_TOKEN,
}

export const fileAddress = (file: AssetFile | undefined) =>
  typeof file?.url === 'string' ? assetAddress(helpSpace, file.url) : undefined

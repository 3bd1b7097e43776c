import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { assetAddress } from '@/platform/contentService'
import type { Asset, HelpSection } from '../../help/content'
import { helpSpace } from '../../help/helpSpace'
import { fieldsOf, filterHelpContent } from '../../help/rules'

export const EYEWEAR_SECTION = 'eyewear-journey'

const addressOf = (asset: Asset | undefined) => {
  const url = asset?.fields?.file?.url
  return typeof url === 'string' && url ? assetAddress(helpSpace, url) : undefined
}

/** The films of a section that the member may see. Their picture may be missing. */
export const filmsOf = (section: HelpSection | undefined, userAudienceTags: AudienceTags | undefined) =>
  fieldsOf(filterHelpContent(section?.attachments, userAudienceTags)).flatMap(
    ({ slug, title, image, video }) => {
      const uri = addressOf(video)
      return uri ? [{ slug, title, uri, picture: addressOf(image) }] : []
    },
  )

import { useLanguage } from '@/foundation/texts'
import { DocumentPage } from '@/shared/common-mobile/papers/looking/DocumentPage'
import { useFrConfig } from '../../../../config'
import { useT } from '../../../../typed'

const FILES: Record<string, string> = {
  fr: 'guide-mesure-ecart-interpupillaire.pdf',
  en: 'pupillary-distance-measurement-guide.pdf',
}

export default function EyewearPupillaryDistanceGuideScreen() {
  const t = useT()
  const { ASSET_HOST } = useFrConfig()
  return (
    <DocumentPage
      fileUri={`${ASSET_HOST}/fr-web/eyewear/guides/${FILES[useLanguage()] ?? FILES.en}`}
      documentType="application/pdf"
      title={t('eyewear:pupillaryDistance.guideTitle')}
    />
  )
}

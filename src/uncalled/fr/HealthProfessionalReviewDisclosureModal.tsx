/*
 * Shows a translated explanation about reviews of health professionals in a bottom sheet, whose
 * visibility the caller owns.
 */
import { BottomSheet, ParagraphNext, Sheet } from '@/design-system'
import { useT } from '@/fr-mobile/typed'

interface Props {
  isVisible: boolean
  onClose: () => void
}

export function HealthProfessionalReviewDisclosureModal({ isVisible, onClose }: Props) {
  const t = useT()
  const title = t('app:healthProfessionalReviewDisclosureModal.header')
  // The title also labels the sheet, and both ways of closing call the same onClose.
  return (
    <Sheet visible={isVisible} onClose={onClose} label={title}>
      <BottomSheet.View title={title} closeButton="close" onClose={onClose}>
        <ParagraphNext>
          {t.rich('app:healthProfessionalReviewDisclosureModal.body.paragraph.first')}
        </ParagraphNext>
      </BottomSheet.View>
    </Sheet>
  )
}

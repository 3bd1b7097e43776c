import { BottomSheet, Button } from '@/design-system'
import { useIsCareHidden } from '../../../member/forWhom'
import { useT } from '../../../typed'
import { useClaim } from '../context'
import type { CoverageContext } from '../useBeneficiary'

interface Props {
  visible: boolean
  coverageContext: CoverageContext
  onClose(): void
}

export function GetReimbursedSuccess({ visible, coverageContext, onClose }: Props) {
  const t = useT()
  const isHidden = useIsCareHidden(useClaim().claim.beneficiaryId)
  return (
    <BottomSheet.Modal
      visible={visible}
      emojis={['🎊']}
      title={t('app:postCare.successTitle')}
      message={t(
        coverageContext === 'on_hold'
          ? 'app:postCare.onHoldSuccessParagraph'
          : 'app:postCare.successParagraph',
      )}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={onClose}>{t(isHidden ? 'app:ctaClose' : 'app:postCare.successButton')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

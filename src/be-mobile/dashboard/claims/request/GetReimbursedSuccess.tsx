/*
 * Tells the member in a bottom sheet that the claim has gone. The caller decides when it shows and
 * what closing does, and the sheet and its button share that one onClose.
 */
import { BottomSheet, Button } from '@/design-system'
import { useIsCareHidden } from '../../../member/forWhom'
import { useT } from '../../../typed'
import { useBeneficiary } from '../useBeneficiary'

interface Props {
  visible: boolean
  onClose(): void
}

export function GetReimbursedSuccess({ visible, onClose }: Props) {
  const t = useT()
  const { beneficiaryId, firstName, coverageContext } = useBeneficiary()
  const isHidden = useIsCareHidden(beneficiaryId)

  // Hidden care is checked first, so it wins over a cover on hold. 'ended' and 'waiting_period'
  // get the plain success text.
  function message() {
    // Their papers would seem lost.
    if (isHidden) return t('app:postCare.hiddenSuccessParagraph', { firstName })
    return t(
      coverageContext === 'on_hold' ? 'app:postCare.onHoldSuccessParagraph' : 'app:postCare.successParagraph',
    )
  }

  return (
    <BottomSheet.Modal
      visible={visible}
      emojis={['🎊']}
      title={t('app:postCare.successTitle')}
      message={message()}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={onClose}>{t(isHidden ? 'app:ctaClose' : 'app:postCare.successButton')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

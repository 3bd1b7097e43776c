import { Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { AddressSummary } from '../../optics/AddressSummary'
import { PrescriptionSummary } from '../../optics/prescription/PrescriptionSummary'
import { FrameRow } from '../frame/FrameRow'
import { useGlassesCheckout } from './context'
import { OptionsSummary } from './OptionsSummary'
import { useWearer } from './useWearer'

interface Props {
  showOptions?: boolean
  showPrescription?: boolean
  showAddress?: boolean
}

/** What is being ordered, as far as it is chosen. */
export function EyewearCheckoutSummary({
  showOptions = true,
  showPrescription = true,
  showAddress = true,
}: Props) {
  const t = useT()
  const { isSelf } = useWearer()
  const { frame, beneficiary, prescriptionId, address, phone, ...options } = useGlassesCheckout().checkout
  return (
    <VStack gap="$px24">
      <FrameRow frame={frame}>
        {!isSelf && (
          <Text size="size14" color="grey700">
            {t('eyewear:checkout.summary.beneficiary', { name: beneficiary?.firstName })}
          </Text>
        )}
        {showOptions && <OptionsSummary {...options} />}
      </FrameRow>
      {showPrescription && <PrescriptionSummary prescriptionId={prescriptionId} />}
      {showAddress && <AddressSummary address={address} phone={phone} />}
    </VStack>
  )
}

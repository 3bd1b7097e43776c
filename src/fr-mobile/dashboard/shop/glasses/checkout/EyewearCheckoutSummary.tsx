import { HStack, Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { AddressSummary } from '../../optics/AddressSummary'
import { PrescriptionSummary } from '../../optics/prescription/PrescriptionSummary'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'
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
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <EyewearFrameThumbnail frame={frame} size="small" width={96} />
        <VStack sx={{ flex: 1 }}>
          <Text weight="medium">{frame.name}</Text>
          <Text size="size14" color="grey700">
            {frame.colorName}
          </Text>
          {!isSelf && (
            <Text size="size14" color="grey700">
              {t('eyewear:checkout.summary.beneficiary', { name: beneficiary?.firstName })}
            </Text>
          )}
          {showOptions && <OptionsSummary {...options} />}
        </VStack>
      </HStack>
      {showPrescription && <PrescriptionSummary prescriptionId={prescriptionId} />}
      {showAddress && <AddressSummary address={address} phone={phone} />}
    </VStack>
  )
}

import { HStack, IconButton, Text, VStack } from '@/design-system'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../../typed'
import { useCopy } from '../useCopy'

interface Props {
  label: string
  value: string
  isLoading?: boolean
  displayLabel?: boolean
  removeSpacesOnCopy?: boolean
}

export function CardInfo({ label, value, isLoading, displayLabel = true, removeSpacesOnCopy }: Props) {
  const t = useT()
  const copy = useCopy()
  const copied = removeSpacesOnCopy ? value.replace(/\s/g, '') : value
  return (
    <HStack
      gap="$px8"
      sx={{
        flexGrow: 1,
        alignItems: 'center',
        padding: '$px12',
        borderRadius: '$px12',
        backgroundColor: 'grey50',
      }}
    >
      <VStack sx={{ flex: 1 }}>
        {displayLabel && (
          <Text size="size14" color="grey800">
            {label}
          </Text>
        )}
        {isLoading ? (
          <Bone width={80} marginVertical={5} />
        ) : (
          <Text size="size16" weight="medium">
            {value || '\u00a0'}
          </Text>
        )}
      </VStack>
      <IconButton
        visual="Copy"
        variant="secondary"
        size="sm"
        accessibilityLabel={t('app:paymentProfile.cardDetails.copy', { label })}
        disabled={!value}
        onPress={() => copy(copied, t('app:paymentProfile.cardDetails.cardDetailCopied', { label }))}
      />
    </HStack>
  )
}

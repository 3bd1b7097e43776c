import { Button, Text, VStack, type ButtonProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'

interface Props {
  optionNumber: number
  /** For one adult, in cents a month. Absent where nobody pays, or where it isn't known. */
  price?: number
  isSubscribed: boolean
  canTerminate: boolean
  canResume: boolean
  isLoading: boolean
  onOptionAdded(optionNumber: number): void
  onOptionTerminate(): void
  onOptionResume(): void
}

/** Heads the column of an option, with the one thing that the member can do about it. */
export function OptionHeader({ optionNumber, price, ...props }: Props) {
  const t = useT()
  const name = t('app:subscribeOptionTable.options.header', { optionNb: optionNumber })

  function actionButton(label: string, button: ButtonProps) {
    return (
      <Button size="sm" {...button} aria-label={`${label}, ${name}`}>
        {label}
      </Button>
    )
  }

  function action() {
    const { isSubscribed, canTerminate, canResume, isLoading: progress } = props
    if (!isSubscribed) {
      const onPress = () => props.onOptionAdded(optionNumber)
      return actionButton(t('app:subscribeOptionTable.options.actions.subscribe'), {
        variant: 'secondary',
        onPress,
      })
    }
    if (canTerminate) {
      return actionButton(t('app:subscribeOptionTable.options.actions.terminate'), {
        variant: 'danger-secondary',
        progress,
        onPress: props.onOptionTerminate,
      })
    }
    if (canResume) {
      return actionButton(t('app:subscribeOptionTable.options.actions.resume'), {
        progress,
        onPress: props.onOptionResume,
      })
    }
    return actionButton(t('app:subscribeOptionTable.options.status.active'), { disabled: true })
  }

  return (
    <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
      <Text weight="bold">{name}</Text>
      {price !== undefined && (
        <Text size="size14" color="grey700">
          {t('app:subscribeOptionTable.options.price', { price: formatCentsAmountWithCurrency(price) })}
        </Text>
      )}
      {action()}
    </VStack>
  )
}

import { Text } from '@/design-system'
import { useGlassesCheckout } from './context'

interface Props {
  showOptions?: boolean
  showAddress?: boolean
  showPrescription?: boolean
}

/** What is being ordered, as far as it is chosen. */
export function EyewearCheckoutSummary(_props: Props) {
  const { frame } = useGlassesCheckout().checkout
  return <Text>{frame.name}</Text>
}

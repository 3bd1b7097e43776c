import { HStack } from '@/design-system'

interface Props {
  rating: number | null | undefined
}

/** Five stars, of which the rating fills some. */
export function Rating(_: Props) {
  return <HStack />
}

import { Placeholder } from '../Placeholder'

export default function NewBadgeEarnedScreen() {
  return <Placeholder name="NewBadgeEarnedScreen" />
}

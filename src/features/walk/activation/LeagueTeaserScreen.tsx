import { Placeholder } from '../Placeholder'

export default function LeagueTeaserScreen() {
  return <Placeholder name="LeagueTeaserScreen" />
}

import { Placeholder } from '../Placeholder'

export default function ETestScreen() {
  return <Placeholder name="ETestScreen" />
}

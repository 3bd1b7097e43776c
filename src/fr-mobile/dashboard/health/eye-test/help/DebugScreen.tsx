import { Placeholder } from '../Placeholder'

export default function DebugScreen() {
  return <Placeholder name="DebugScreen" />
}

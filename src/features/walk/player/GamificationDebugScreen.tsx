import { Placeholder } from '../Placeholder'

export default function GamificationDebugScreen() {
  return <Placeholder name="GamificationDebugScreen" />
}

import { Placeholder } from '../Placeholder'

export default function SpeechDebugScreen() {
  return <Placeholder name="SpeechDebugScreen" />
}

import { Placeholder } from '../Placeholder'

export default function HelpScreen() {
  return <Placeholder name="HelpScreen" />
}

import { Placeholder } from '../Placeholder'

export default function LettersTestScreen() {
  return <Placeholder name="LettersTestScreen" />
}

import { Placeholder } from '../Placeholder'

export default function ResultScreen() {
  return <Placeholder name="ResultScreen" />
}

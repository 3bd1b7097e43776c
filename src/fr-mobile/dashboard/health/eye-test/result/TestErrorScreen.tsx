import { Placeholder } from '../Placeholder'

export default function TestErrorScreen() {
  return <Placeholder name="TestErrorScreen" />
}

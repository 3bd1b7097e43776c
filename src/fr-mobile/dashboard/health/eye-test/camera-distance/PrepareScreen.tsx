import { Placeholder } from '../Placeholder'

export default function PrepareScreen() {
  return <Placeholder name="PrepareScreen" />
}

import { Placeholder } from '../Placeholder'

export default function ConclusionsScreen() {
  return <Placeholder name="ConclusionsScreen" />
}

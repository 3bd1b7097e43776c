import { Placeholder } from '../Placeholder'

export default function ShoeSizeScreen() {
  return <Placeholder name="ShoeSizeScreen" />
}

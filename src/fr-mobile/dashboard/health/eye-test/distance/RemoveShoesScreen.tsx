import { Placeholder } from '../Placeholder'

export default function RemoveShoesScreen() {
  return <Placeholder name="RemoveShoesScreen" />
}

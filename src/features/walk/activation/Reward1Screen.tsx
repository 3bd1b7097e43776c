import { Placeholder } from '../Placeholder'

export default function Reward1Screen() {
  return <Placeholder name="Reward1Screen" />
}

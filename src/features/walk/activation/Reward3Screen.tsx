import { Placeholder } from '../Placeholder'

export default function Reward3Screen() {
  return <Placeholder name="Reward3Screen" />
}

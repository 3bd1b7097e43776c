import { Placeholder } from '../Placeholder'

export default function LeagueScreen() {
  return <Placeholder name="LeagueScreen" />
}

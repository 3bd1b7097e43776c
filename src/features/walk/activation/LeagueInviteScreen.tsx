import { Placeholder } from '../Placeholder'

export default function LeagueInviteScreen() {
  return <Placeholder name="LeagueInviteScreen" />
}

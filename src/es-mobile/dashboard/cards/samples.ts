export const samples = {
  ProfileCards: { member: 6105 },
  CardSettings: { member: 6105, params: { cardFormFactor: 'physical' } },
}

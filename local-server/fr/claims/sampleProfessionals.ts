/*
 * Lists the health professionals that the sample claims point to by id, from 6001 to 6007. A small
 * builder fills in what they share, such as the city, and checks the shape against
 * HealthProfessional.
 */
import type { HealthProfessional } from '../../../src/api-sdk/fr/records/healthProfessional'

const professional = (id: number, name: string, speciality: string, emoji: string, street: string) =>
  ({
    id,
    name,
    isFavorite: false,
    isTombstoned: false,
    placeOfPractices: [
      {
        id: `place-${id}`,
        executantSpecialityLabel: speciality,
        emoji,
        street,
        postalCode: '69007',
        city: 'Lyon',
      },
    ],
  }) satisfies HealthProfessional

/**
 * Returns new objects at each call, so a caller that marks a favourite changes its own list and
 * not the next caller's.
 */
export const sampleProfessionals = () => [
  professional(6001, 'Claire Dumont', 'Médecin généraliste', '🩺', '24 avenue Jean-Jaurès'),
  professional(6002, 'Paul Lefèvre', 'Chirurgien-dentiste', '🦷', '5 rue de Marseille'),
  professional(6003, 'Optique des Berges', 'Opticien', '👓', '17 quai Claude-Bernard'),
  professional(6004, 'Hélène Perrin', 'Ophtalmologiste', '👁', '8 place Jean-Macé'),
  professional(6005, 'Antoine Mercier', 'Masseur-kinésithérapeute', '🤕', '41 rue de Gerland'),
  professional(6006, 'Lucie Bonnet', 'Ostéopathe', '🪷', '3 rue Chevreul'),
  professional(6007, 'Pharmacie des Tilleuls', 'Pharmacie', '💊', '62 grande rue de la Guillotière'),
]

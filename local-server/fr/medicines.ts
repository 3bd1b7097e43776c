const names = `Aciclovir 200 mg; Acide folique 5 mg; Alginate de sodium 500 mg; Amlodipine 5 mg; Amoxicilline 1 g;
  Amoxicilline 500 mg; Atorvastatine 20 mg; Azithromycine 250 mg; Bisoprolol 5 mg; Budésonide 200 µg;
  Cétirizine 10 mg; Cholécalciférol 100 000 UI; Desloratadine 5 mg; Diclofénac gel 1 %; Diosmectite 3 g;
  Doxycycline 100 mg; Escitalopram 10 mg; Ésoméprazole 20 mg; Fosfomycine 3 g; Furosémide 40 mg;
  Ibuprofène 200 mg; Ibuprofène 400 mg; Kétoprofène 100 mg; Lévonorgestrel 1,5 mg; Lévothyroxine 50 µg;
  Lévothyroxine 75 µg; Lopéramide 2 mg; Macrogol 10 g; Metformine 1000 mg; Métopimazine 7,5 mg;
  Oméprazole 20 mg; Paracétamol 500 mg; Paracétamol 1000 mg; Paracétamol 1000 mg;
  Paracétamol suspension buvable 2,4 %; Phloroglucinol 80 mg; Prednisolone 20 mg; Ramipril 5 mg;
  Salbutamol 100 µg; Sertraline 50 mg; Sumatriptan 50 mg; Tramadol 50 mg`

/** Two makers can sell a medicine under one name. */
export const medicines = names.split(/;\s+/).map((name, index) => ({ objectID: String(60001 + index), name }))

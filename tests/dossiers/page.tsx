// The whole program with a dossier at "#/mitarbeiter/ID" whose document box shows all that such a box can.

import "../../src/main.ts";
import { firm } from "../../src/app/base/state.ts";
import { DocBox, type DocBoxSpec } from "../../src/app/files/dossier/index.tsx";
import { registerView, type ScreenProps, screen } from "../../src/app/frame/router.tsx";
import { addTexts } from "../../src/core/base/i18n.ts";
import { empName } from "../../src/core/data/index.ts";

// What the categories are called is the business of the screens to come.
addTexts({
  Arbeitsvertrag: ["Kontrata e punës", "Contrat de travail"],
  "Ausweise und Bewilligungen": ["Dokumentet dhe lejet", "Pièces d’identité et permis"],
  Lohnabrechnungen: ["Fletët e pagës", "Décomptes de salaire"],
  "Eine je Monat": ["Një për çdo muaj", "Un par mois"],
});

type Labels = DocBoxSpec["cats"];

const PERSONNEL = {
  key: "emp",
  folder: "Personal/1_Test",
  cats: [
    { id: "vertrag", label: "Arbeitsvertrag", versions: true },
    { id: "ausweis", label: "Ausweise und Bewilligungen", expiry: true, remind: 60 },
    {
      id: "lohn",
      label: "Lohnabrechnungen",
      desc: "Eine je Monat",
      years: true,
      months: true,
      restricted: "hr",
    },
  ] as unknown as Labels,
};

function Personnel({ params }: ScreenProps) {
  const employee = firm().employees.find(({ id }) => id === params.id);
  return (
    <div class="page">
      <div class="page-head">
        <h1>{empName(employee)}</h1>
      </div>
      {employee && (
        <DocBox owner={employee} spec={{ ...PERSONNEL, readOnly: params.lesen === "1" }} />
      )}
    </div>
  );
}

// In place of the program's own screen, which comes later than this page.
Object.assign(globalThis, { showBox: () => registerView("dossier", screen(Personnel)) });

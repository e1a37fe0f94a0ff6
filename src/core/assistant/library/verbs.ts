// What is done to a thing, as word starts; see `services.ts`.

export const VERBS = {
  LAY: "shtr vendos verleg pose poser",
  PAINT: `ngjyr =lye lyer lyej lyrj =boj boje bojat bojis bojatis moler
    streich gestrich weissel anstrich maler =malen =male =gemalt peint peindr repeind`,
  INST: `instal intal installi mont lidh vendos nderr ndrr ndertoj
    einbau aufhang aufhaeng anschliess anschlies install austausch auswechs ersetz ersatz =setzen =gesetzt =bauen =gebaut =rein
    poser remplac changer constru`,
  DEMO: `prish rrenim rrenoj =heq heqj =hiq hjek largim largoj shemb
    abbruch abbrech abschlag abriss abreiss abgeriss entfern demont rueckbau ruckbau ausbau abbau aufnehm =raus =use =runter rausreiss =casser
    demol depos arrach enlev abatt =retirer`,
  REPAIR: `rregull ndreq riparim ripar sanim sanoj
    sanier repar erneuer renov ausbesser flick undicht tropft defekt kaputt klemm pikon fuite casse`,
  CLEAN: "pastr fshi larj reinig nettoy",
};

/** "Fliesen verlegen, Bad streichen": with a word like these a thing becomes a work. */
export const ALL_VERBS = `${Object.values(VERBS).join(" ")}
  =entsorgen =liefern =raumen =streuen =schneiden =fallen =mahen =pflanzen =bohren =graben =olen =abdichten
  =schleifen =carreler =livrer =prevoir =evacuer =evacuation =tailler =couper =tondre =planter =abattre kosit krasit =pre =prit`;

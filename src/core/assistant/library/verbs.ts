// What is done to a thing, as word starts; see `services.ts`.

export const VERBS = {
  LAY: "shtr vendos =ngjit =ngjite =ngjitni =ngjitje verleg ausleg =legen =gelegt =qit =shti =shtime pose poser",
  PAINT: `ngjyr =ngjy =ly =lye lyer lyej lyrj lyhe =boj =boja =bojen boje bojat bojis bojatis moler
    streich gestrich =striche =striiche =gstriche =stricht =mole =gmolt weissel anstrich maler =malen =male =gemalt ausmal ausgemalt peint peindr repeind`,
  INST: `instal intal installi mont lidh vendos nderr ndrr ndertoj =fut =futi =futet =futni
    einbau eingebau =aufbauen =aufgebaut =aufstellen =aufgestellt aufhang aufhaeng aufgehang aufgehaeng anschliess anschlies angeschloss anschluss install austausch ausgetausch tausch getausch auswechs ausgewechs =wechseln =gewechselt ersetz ersatz =setzen =gesetzt =bauen =gebaut einsetz eingesetzt einlass eingelass anbring angebracht =rein =ine =drauf =dran =hin =setze =montiere wachsle uswachsle
    poser remplac changer changement constru =brancher =rebrancher =raccorder`,
  DEMO: `prish rrezu rrezo =rrzu rrezim rrenu rrenim rrenoj =heq =hek heqj =hequr =hiq hiqe hiqn hjek largim largoj largoh nxjerr =largu shemb =thy thyerj
    =einreissen niederreiss entkern abbruch abbrech abschlag wegschlag abstemm abgestemm abriss abreiss abgeriss entfern demont cmontim abgeschlag abgebroch rueckbau ruckbau ausbau ausgebau abbau abgebau aufnehm raus heraus herunternehm runternehm =use =usenah =runter wegnehm wegmach abnehm abmach abmontier abtrag =casser
    demol depos arrach enlev supprim abatt =retirer =oter =otez =debarrasser =jeter =hedhur =hedh =hedhen =hidhen =hidhet =decoller =decollage =virer`,
  REPAIR: `rregull ndreq riparim ripar sanim sanoj
    sanier repar erneuer renov rinov refection ausbesser ausgebesser flick undicht tropf defekt kaputt flacker klemm pikon fuite =fuit panne gele =gelaye casse locker wackel morsch abgetret gesprung rrjedh`,
  CLEAN: `pastr fshi larj =laj =laje =lahen =lahet reinig gereinigt =putzen =waschen =gewaschen =geputzt =putze =saugen =gesaugt =staubsaugen =wischen =gewischt =aspirer =aspirateur putzhilf putzfrau hausputz fruhjahrsputz saubern gesaubert besenrein
    schamponier shampo =desinfizieren =desinfiziert =desinfektion =desinfection =desinfecter dezinfekt =kehren =gekehrt
    nettoy =laver =lave =laves =lavage =balayer =balayage degraiss decrass =menage`,
};

/** "Fliesen verlegen, Bad streichen": with a word like these a thing becomes a work. */
export const ALL_VERBS = `${Object.keys(VERBS)
  .map((group) => `@${group}`)
  .join(" ")}
  =entsorgen =entsorgt =stutzen =gestutzt =abfahren =abgefahren =liefern =raumen =fegen =leeren =vider zbraz =geraumt entrumpel =ausraumen =streuen =schneiden =fallen =gefallt =gfallt =mahen =pflanzen =bohren =graben =warten =gewartet =abholen =abgeholt =geschlossen =abdichten
  =schleifen abschleif =geschliffen =abgeschliffen =lackieren =lackiert =lasieren =lasiert =versiegeln =versiegelt =versigle =abschliffe =schliffe =abschliife =schliife =olen =ole =geolt =verputzen
  =verputzt =tapezieren =tapeziert =spachteln =gespachtelt =verspachteln =verspachtelt =dammen =gedammt =isolieren =isoliert =verfugen =verfugt =pflastern
  =gepflastert =gefliest =verfliesen =huiler =llaku =laku lakua llakua lakim lakoj lakoh zmeril brusi =brus =brusu lemoj lemuar =lemu =lmu shlif shlajf =refaire =reboucher =remblayer =enduire =isoler =poncer poncag =vitrifier =vitrification =vernir gerryer =laquer =deboucher =carreler =livrer =evacuer =evacuation =tailler =couper =tondre =planter =plantation scarifi =rogner =rognage =elaguer =elagage =semer mbjell =mjell pleheru pleheri plehero kosit krasit mbledh =pre =prer =prit =prite germu germo =thare betonu betono betonim gletim gletoj gletoh gletu =shkurtu =shkurtuar =shkurtoj =muru muroh suvatoj suvatoh suvatu izoloj izoloh izolu =gipsen =gipse =kru =kruj =kruaj =kruajt`;

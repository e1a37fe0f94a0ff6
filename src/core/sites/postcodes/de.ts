// Written by scripts/postcodes.ts.

import type { Packed } from "../geo.ts";

/**
 * Packs German postcodes with place names and rough coordinates into two strings. Each entry in e
 * holds four base-36 numbers: postcode step, latitude step, longitude step and a zero-based
 * position in n. The first three add to running totals, coordinates in hundredths of a degree:
 * rt,3xt,126,0 gives 1001 (01001, leading zero lost), 51.05, 13.74, Dresden; the next, 1p,0,0,0,
 * gives 1062. Removing or reordering an entry therefore shifts all later ones, and inserting a
 * name in n breaks later positions. Places sharing a name share one position, as z (35, Heidenau)
 * does. Trailing backslashes keep line breaks out of the strings.
 */
export const plzData: Packed = {
  n: `Dresden|Radebeul|Radeberg|Ottendorf-Okrilla|Moritzburg|Radeburg|Arnsdorf|Großenhain|Ebersbach|Riesa|Stauchitz|\
Gröditz|Nünchritz|Strehla|Zeithain|Lommatzsch|Coswig|Meißen|Klipphausen|Nossen|Weinböhla|Freital|Wilsdruff|\
Bannewitz|Kreischa|Rabenau|Tharandt|Dorfhain|Dippoldiswalde|Hartmannsdorf-Reichenau|Glashütte|Altenberg|\
Klingenberg|Hermsdorf/Erzgebirge|Pirna|Heidenau|Bad Schandau|Bad Gottleuba-Berggießhübel|Bahretal|Königstein/Sächs. Schw.|\
Liebstadt|Stadt Wehlen|Stolpen|Neustadt in Sachsen|Lohmen|Hohnstein|Sebnitz|Bischofswerda|Pulsnitz|Großröhrsdorf|\
Neukirch/Lausitz|Burkau|Großharthau|Kamenz|Haselbachtal|Königsbrück|Ruhland|Senftenberg|Lauchhammer|Großräschen|\
Schwarzheide|Ortrand|Schipkau|Bautzen|Radibor|Göda|Schirgiswalde-Kirschau|Sohland an der Spree|Doberschau-Gaußig|\
Malschwitz|Königswartha|Löbau|Neugersdorf|Ebersbach-Neugersdorf|Cunewalde|Oppach|Kottmar|Neusalza-Spremberg|\
Herrnhut|Bernstadt auf dem Eigen|Zittau|Großschönau|Seifhennersdorf|Olbersdorf|Oderwitz|Leutersdorf|Jonsdorf|\
Oybin|Görlitz|Markersdorf|Reichenbach/O.L.|Ostritz|Niesky|Kodersdorf|Rothenburg/Oberlausitz|Weißwasser/O.L.|\
Bad Muskau|Rietschen|Krauschwitz i.d. O.L.|Schleife|Hoyerswerda|Elsterheide|Lauta|Bernsdorf|Wittichenau|\
Lohsa|Cottbus|Neuhausen/Spree|Burg (Spreewald)|Kolkwitz|Neupetershain|Drebkau|Welzow|Spremberg|Forst (Lausitz)|\
Döbern|Guben|Peitz|Jänschwalde|Calau|Lübbenau/Spreewald|Vetschau/Spreewald|Altdöbern|Finsterwalde|Crinitz|\
Sonnewalde|Doberlug-Kirchhain|Leipzig|Markkleeberg|Markranstädt|Taucha|Schkeuditz|Zwenkau|Borsdorf|Großpösna|\
Delitzsch|Rackwitz|Pegau|Groitzsch|Borna|Böhlen|Regis-Breitingen|Kitzscher|Rötha|Neukieritzsch|Altenburg|\
Nobitz|Meuselwitz|Lucka|Rositz|Langenleuba-Niederhain|Schmölln|Gößnitz|Geithain|Bad Lausick|Frohburg|\
Grimma|Colditz|Naunhof|Trebsen/Mulde|Leisnig|Döbeln|Waldheim|Roßwein|Hartha|Ostrau|Oschatz|Mügeln|Dahlen|\
Wermsdorf|Wurzen|Brandis|Machern|Bennewitz|Eilenburg|Bad Düben|Torgau|Mockrehna|Belgern-Schildau|Dommitzsch|\
Beilrode|Falkenberg/Elster|Elsterwerda|Herzberg (Elster)|Bad Liebenwerda|Plessa|Mühlberg/Elbe|Röderland|\
Hohenleipisch|Schlieben|Uebigau-Wahrenbrück|Halle (Saale)|Teutschenthal|Kabelsketal|Landsberg|Wettin-Löbejün|\
Salzatal|Merseburg|Bad Dürrenberg|Leuna|Braunsbedra|Bad Lauchstädt|Mücheln (Geiseltal)|Schafstädt|Schkopau|\
Frankleben|Querfurt|Farnstädt|Eisleben|Klostermansfeld|Helbra|Hergisdorf|Seegebiet Mansfelder Land|Hettstedt|\
Mansfeld|Gerbstedt|Köthen (Anhalt)|Südliches Anhalt|Aken (Elbe)|Osternienburger Land|Bernburg (Saale)|\
Ilberstedt|Könnern|Alsleben (Saale)|Nienburg (Saale)|Aschersleben|Arnstein|Selke-Aue|Falkenstein/Harz|\
Seeland|Quedlinburg|Ballenstedt|Thale|Sangerhausen|Wallhausen|Südharz|Kelbra (Kyffhäuser)|Allstedt|Artern|\
Bad Frankenhausen/Kyffhäuser|Roßleben-Wiehe|An der Schmücke|Kannawurf|Naumburg (Saale)|Lanitz-Hassel-Tal|\
Freyburg (Unstrut)|Laucha an der Unstrut|Karsdorf|Nebra (Unstrut)|Bad Bibra|Eckartsberga|Weißenfels|Hohenmölsen|\
Teuchern|Lützen|Zeitz|Osterfeld|Droyßig|Elsteraue|Bitterfeld-Wolfen|Gräfenhainichen|Muldestausee|Raguhn-Jeßnitz|\
Zörbig|Oranienbaum-Wörlitz|Sandersdorf-Brehna|Roitzsch|Dessau-Roßlau|Jeber-Bergfrieden|Coswig (Anhalt)|\
Lutherstadt Wittenberg|Zahna-Elster|Kemberg|Bad Schmiedeberg|Jessen (Elster)|Annaburg|Saalfeld/Saale|\
Probstzella|Unterwellenborn|Kamsdorf|Kaulsdorf|Wurzbach|Lehesten|Bad Lobenstein|Rosenthal am Rennsteig|\
Remptendorf|Pößneck|Krölpa|Ranis|Rudolstadt|Bad Blankenburg|Königsee|Schwarzburg|Sitzendorf|Gera|Pölzig|\
Zedlitz|Weida|Ronneburg|Kraftsdorf|Münchenbernsdorf|Eisenberg|Heideland|Bürgel|Schkölen|Hermsdorf|Bad Klosterlausnitz|\
Stadtroda|Jena|Bucha|Kahla|Dornburg-Camburg|Neuengönna|Neustadt an der Orla|Triptis|Schleiz|Kirschkau|\
Tanna|Ziegenrück|Gefell|Hirschberg|Saalburg-Ebersdorf|Zeulenroda-Triebes|Weißendorf|Pausa-Mühltroff|Auma-Weidatal|\
Langenwetzendorf|Hohenleuben|Greiz|Berga/Elster|Elsterberg|Mohlsdorf-Teichwolframsdorf|Zwickau|Kirchberg|\
Wilkau-Haßlau|Lichtentanne|Hartenstein|Mülsen|Wildenfels|Reinsdorf|Hirschfeld|Crinitzberg|Auerbach/Vogtland|\
Falkenstein/Vogtl.|Rodewisch|Treuen|Ellefeld|Steinberg|Bergen|Klingenthal|Markneukirchen|Schöneck/Vogtland|\
Muldenhammer|Aue-Bad Schlema|Schneeberg|Lößnitz|Zwönitz|Schönheide|Eibenstock|Lauter-Bernsbach|Zschorlau|\
Bockau|Stützengrün|Schwarzenberg/Erzgeb.|Grünhain-Beierfeld|Johanngeorgenstadt|Raschau-Markersbach|Breitenbrunn/Erzgebirge|\
Glauchau|Remse|Meerane|Waldenburg|Werdau|Fraureuth|Langenbernsdorf|Crimmitschau|Neukirchen/Pleiße|Reichenbach im Vogtland|\
Lengenfeld|Netzschkau|Neumark|Mylau|Plauen|Weischlitz|Rosenbach/Vogtl.|Neuensalz|Pöhl|Jößnitz|Syrau|Oelsnitz/Vogtl.|\
Adorf/Vogtl.|Bad Elster|Bad Brambach|Chemnitz|Limbach-Oberfrohna|Burgstädt|Neukirchen/Erzgebirge|Hartmannsdorf|\
Burkhardtsdorf|Claußnitz|Mühlau|Niederfrohna|Lichtenau|Taura|Rochlitz|Penig|Geringswalde|Lunzenau|Hohenstein-Ernstthal|\
Lichtenstein/Sachsen|Oberlungwitz|Gersdorf|St. Egidien|Stollberg/Erzgeb.|Oelsnitz/Erzgebirge|Thalheim/Erzgeb.|\
Lugau/Erzgeb.|Jahnsdorf/Erzgebirge|Gornsdorf|Auerbach|Hohndorf|Niederwürschnitz|Zschopau|Thum|Gelenau/Erzgebirge|\
Ehrenfriedersdorf|Wolkenstein|Drebach|Großolbersdorf|Börnichen/Erzgeb.|Amtsberg|Annaberg-Buchholz|Sehmatal|\
Geyer|Bärenstein|Crottendorf|Jöhstadt|Elterlein|Oberwiesenthal|Schlettau|Thermalbad Wiesenbad|Marienberg|\
Pockau-Lengefeld|Großrückerswalde|Olbernhau|Neuhausen/Erzgebirge|Seiffen/Erzgeb.|Flöha|Oederan|Augustusburg|\
Eppendorf|Niederwiesa|Grünhainichen|Freiberg|Oberschöna|Großschirma|Brand-Erbisdorf|Mulda/Sa.|Frauenstein|\
Bobritzsch-Hilbersdorf|Reinsberg|Halsbrücke|Lichtenberg/Erzgebirge|Mittweida|Hainichen|Frankenberg/Sachsen|\
Berlin|Schönefeld|Potsdam|Teltow|Kleinmachnow|Werder (Havel)|Beelitz|Schwielowsee|Groß Kreutz (Havel)|\
Michendorf|Seddiner See|Nuthetal|Falkensee|Schönwalde-Glien|Dallgow-Döberitz|Nauen|Brieselang|Friesack|\
Ketzin/Havel|Rathenow|Milower Land|Premnitz|Rhinow|Brandenburg an der Havel|Beetzsee|Wusterwitz|Ziesar|\
Kloster Lehnin|Havelsee|Bad Belzig|Brück|Niemegk|Wiesenburg/Mark|Görzke|Jüterbog|Treuenbrietzen|Luckenwalde|\
Nuthe-Urstromtal|Trebbin|Ludwigsfelde|Großbeeren|Frankfurt (Oder)|Brieskow-Finkenheerd|Müllrose|Seelow|\
Neuhardenberg|Letschin|Lebus|Küstriner Vorland|Strausberg|Petershagen/Eggersdorf|Neuenhagen bei Berlin|\
Fredersdorf-Vogelsdorf|Müncheberg|Oberbarnim|Hennickendorf|Fürstenwalde/Spree|Steinhöfel|Bad Saarow|Spreenhagen|\
Erkner|Rüdersdorf bei Berlin|Schöneiche bei Berlin|Woltersdorf|Königs Wusterhausen|Schulzendorf|Zeuthen|\
Bestensee|Wildau|Groß Köris|Märkisch Buchholz|Mittenwalde|Heidesee|Teupitz|Halbe|Zossen|Blankenfelde-Mahlow|\
Rangsdorf|Baruth/Mark|Am Mellensee|Beeskow|Storkow (Mark)|Wendisch Rietz|Lieberose|Eisenhüttenstadt|Neuzelle|\
Lübben (Spreewald)|Schönwald|Märkische Heide|Luckau|Dahme/Mark|Golßen|Eberswalde|Chorin|Schorfheide|Joachimsthal|\
Oderberg|Bad Freienwalde (Oder)|Wriezen|Angermünde|Schwedt/Oder|Casekow|Gartz (Oder)|Bernau bei Berlin|\
Panketal|Wandlitz|Ahrensfelde|Biesenthal|Oranienburg|Hohen Neuendorf|Birkenwerder|Glienicke/Nordbahn|\
Schildow|Borgsdorf|Liebenwalde|Mühlenbecker Land|Velten|Hennigsdorf|Kremmen|Leegebruch|Löwenberger Land|\
Zehdenick|Fürstenberg/Havel|Neuruppin|Märkisch Linden|Alt Ruppin|Rheinsberg|Fehrbellin|Lindow (Mark)|\
Wittstock/Dosse|Neustadt (Dosse)|Kyritz|Wusterhausen/Dosse|Pritzwalk|Meyenburg|Putlitz|Neubrandenburg|\
Wulkenzin|Altentreptow|Burow|Rosenow|Burg Stargard|Friedland|Galenbeck|Demmin|Borrentin|Loitz|Jarmen|\
Tutow|Malchin|Stavenhagen|Neukalen|Dargun|Teterow|Jördenstorf|Gnoien|Waren (Müritz)|Grabowhöfe|Röbel/Müritz|\
Eldetal|Malchow|Nossentiner Hütte|Penzlin|Möllenhagen|Neustrelitz|Blankensee|Rechlin|Mirow|Wesenberg|\
Feldberger Seenlandschaft|Templin|Lychen|Prenzlau|Pasewalk|Löcknitz|Grambow|Brüssow|Penkun|Krackow|Strasburg (Uckermark)|\
Uckerland|Woldegk|Lindetal|Torgelow|Eggesin|Ueckermünde|Liepgarten|Ferdinandshof|Anklam|Murchin|Neetzow-Liepen|\
Spantekow|Ducherow|Usedom|Korswandt|Heringsdorf|Benz|Wolgast|Kröslin|Karlshagen|Zinnowitz|Koserow|Greifswald|\
Karlsburg|Neuenkirchen|Gützkow|Lubmin|Rostock|Graal-Müritz|Bentwisch|Broderstorf|Sanitz|Tessin|Dummerstorf|\
Kritzmow|Bad Doberan|Admannshagen-Bargeshagen|Kühlungsborn|Rerik|Neubukow|Kröpelin|Satow|Bützow|Tarnow|\
Schwaan|Güstrow|Gülzow-Prüzen|Lalendorf|Krakow am See|Laage|Ribnitz-Damgarten|Löbnitz|Saal|Ahrenshagen-Daskow|\
Bad Sülze|Marlow|Dierhagen|Barth|Zingst|Prerow|Stralsund|Steinhagen|Prohn|Franzburg|Tribsees|Velgast|\
Grimmen|Wittenhagen|Gransebieth|Süderholz|Sundhagen|Bergen auf Rügen|Sassnitz|Sagard|Dranske|Insel Hiddensee|\
Gingst|Samtens|Garz/Rügen|Putbus|Sellin|Binz|Schwerin|Pinnow|Leezen|Lübstorf|Brüsewitz|Wittenförden|Pampow|\
Rastow|Banzkow|Plate|Crivitz|Gadebusch|Lützow|Rehna|Hagenow|Wittenburg|Zarrentin am Schaalsee|Lübtheen|\
Boizenburg/Elbe|Vellahn|Amt Neuhaus|Ludwigslust|Neu Kaliß|Grabow|Dömitz|Neustadt-Glewe|Lenzen (Elbe)|\
Wittenberge|Bad Wilsnack|Plattenburg|Perleberg|Karstädt|Parchim|Lewitzrand|Domsühl|Ruhner Berge|Lübz|\
Plau am See|Goldberg|Sternberg|Brüel|Warin|Hamburg|Seevetal|Rosengarten|Bendestorf|Harmstorf|Buchholz in der Nordheide|\
Tostedt|Handeloh|Otter|Welle|Jesteburg|Hanstedt|Egestorf|Undeloh|Hollenstedt|Lüneburg|Bleckede|Bardowick|\
Mechtersen|Vögelsen|Adendorf|Dahlenburg|Nahrendorf|Tosterglope|Salzhausen|Scharnebeck|Artlenburg|Brietlingen|\
Amelinghausen|Betzendorf|Soderstorf|Reppenstedt|Kirchgellersen|Tespe|Barendorf|Neetze|Reinstorf|Thomasburg|\
Wendisch Evern|Melbeck|Deutsch Evern|Embsen|Winsen (Luhe)|Stelle|Marschacht|Brackel|Marxen|Garstedt|Toppenstedt|\
Vierhöfen|Wulfsen|Handorf|Radbruch|Reinbek|Lauenburg/Elbe|Gülzow|Schwarzenbek|Geesthacht|Glinde|Büchen|\
Müssen|Dassendorf|Hohnstorf (Elbe)|Brunstorf|Hohenhorn|Kollow|Kröppelshagen-Fahrendorf|Buxtehude|Neu Wulmstorf|\
Jork|Horneburg|Apensen|Beckdorf|Sauensiek|Halvesbostel|Moisburg|Regesbostel|Stade|Harsefeld|Ahlerstedt|\
Drochtersen|Himmelpforten|Engelschoff|Großenwörden|Hammah|Fredenbeck|Grünendeich|Hollern-Twielenfleth|\
Oldendorf|Estorf|Freiburg (Elbe)|Balje|Krummendeich|Oederquart|Wischhafen|Dollern|Hemmoor|Hechthausen|\
Osten|Otterndorf|Nordleda|Lamstedt|Mittelstenahe|Stinstedt|Ihlienworth|Wanna|Cadenberge|Bülkau|Geversdorf|\
Neuhaus (Oste)|Oberndorf|Wingst|Oststeinbek|Norderstedt|Schenefeld|Wedel|Barsbüttel|Tangstedt|Ahrensburg|\
Großhansdorf|Schönberg|Bargteheide|Trittau|Ammersbek|Lütjensee|Hoisdorf|Grönwohld|Kuddewörde|Linau|Siek|\
Steinburg|Todendorf|Tremsbüttel|Witzhave|Lübeck|Bad Schwartau|Stockelsdorf|Hamberge|Ahrensbök|Ratekau|\
Groß Grönau|Krummesse|Sarkwitz|Timmendorfer Strand|Scharbeutz|Pansdorf|Eutin|Malente|Bosau|Kasseedorf|\
Glasau|Neustadt in Holstein|Lensahn|Grömitz|Schönwalde am Bungsberg|Kellenhusen (Ostsee)|Dahme|Grube|\
Oldenburg in Holstein|Fehmarn|Heiligenhafen|Großenbrode|Neukirchen|Bad Segeberg|Wahlstedt|Blunk|Geschendorf|\
Neuengörs|Pronstorf|Rohlstorf|Seedorf|Tensfeld|Todesfelde|Wensin|Wittenborn|Bad Oldesloe|Itzstedt|Lasbek|\
Reinfeld (Holstein)|Klein Wesenberg|Bargfeld-Stegen|Nahe|Sülfeld|Elmenhorst|Mölln|Breitenfelde|Sterley|\
Nusse|Sandesneben|Gudow|Ratzeburg|Ziethen|Berkenthin|Lüdersdorf|Grevesmühlen|Dassow|Boltenhagen|Klütz|\
Wismar|Dorf Mecklenburg|Neuburg|Neukloster|Bad Kleinen|Insel Poel|Kiel|Melsdorf|Kronshagen|Altenholz|\
Preetz|Gettorf|Schönberg (Holstein)|Flintbek|Schwentinental|Heikendorf|Dänischenhagen|Schönkirchen|Laboe|\
Selent|Achterwehr|Blumenthal|Felde|Felm|Kirchbarkau|Mielkendorf|Mönkeberg|Nettelsee|Osdorf|Probsteierhagen|\
Rumohr|Fargau-Pratjau|Hohenfelde|Westensee|Plön|Lütjenburg|Ascheberg (Holstein)|Blekendorf|Grebin|Eckernförde|\
Damp|Rieseby|Fleckeby|Ascheffel|Barkelsby|Groß Wittensee|Holtsee|Holzdorf|Loose|Osterby|Waabs|Kappeln|\
Süderbrarup|Gelting|Dörphof|Arnis|Böel|Esgrus|Maasholm|Mohrkirch|Rabenkirchen-Faulück|Stoltebüll|Neumünster|\
Henstedt-Ulzburg|Kaltenkirchen|Bad Bramstedt|Bordesholm|Nortorf|Hohenwestedt|Boostedt|Wankendorf|Trappenkamp|\
Aukrug|Brokstedt|Bornhöved|Bönebüttel|Gnutz|Großenaspe|Großharrie|Groß Kummerfeld|Hartenholm|Kisdorf|\
Langwedel|Lentföhrden|Padenstedt|Rickling|Schillsdorf|Schmalensee|Schmalfeld|Sievershütten|Struvenhütten|\
Timmaspe|Warder|Wasbek|Wiemersdorf|Rendsburg|Büdelsdorf|Osterrönfeld|Westerrönfeld|Fockbek|Schacht-Audorf|\
Alt Duvenstedt|Bargstedt|Borgstedt|Bredenbek|Breiholz|Meggerdorf|Elsdorf-Westermühlen|Emkendorf|Erfde|\
Hamdorf|Hohn|Jevenstedt|Nübbel|Owschlag|Schülp bei Rendsburg|Sehestedt|Hamweddel|Tetenhusen|Todenbüttel|\
Schleswig|Kropp|Schuby|Eggebek|Jübek|Fahrdorf|Böklund|Bergenhusen|Börm|Brodersby-Goltoft|Busdorf|Dannewerk|\
Dörpstedt|Ellingstedt|Groß Rheide|Havetoft|Hollingstedt|Jagel|Neuberend|Nübel|Schaalby|Selk|Sieverstedt|\
Silberstedt|Steinfeld|Stolk|Struxdorf|Taarstedt|Tolk|Treia|Ulsnis|Wohlde|Flensburg|Harrislee|Glücksburg (Ostsee)|\
Tarp|Sörup|Großenwiehe|Steinbergkirche|Husby|Handewitt|Langballig|Schafflund|Mittelangeln|Oeversee|Dollerup|\
Großsolt|Jörl|Medelby|Sterup|Wanderup|Wees|Elmshorn|Glückstadt|Barmstedt|Horst (Holstein)|Krempe|Brande-Hörnerkirchen|\
Klein Offenseth-Sparrieshoop|Kiebitzreihe|Seester|Seestermühe|Ellerhoop|Borsfleth|Kollmar|Herzhorn|Pinneberg|\
Uetersen|Quickborn|Rellingen|Halstenbek|Bönningstedt|Ellerau|Appen|Hemdingen|Alveslohe|Holm|Haseldorf|\
Hetlingen|Heist|Borstel-Hohenraden|Kummerfeld|Prisdorf|Itzehoe|Brunsbüttel|Kellinghusen|Hohenlockstedt|\
Wilster|Hanerau-Hademarschen|Wrist|Lägerdorf|Kremperheide|Sankt Margarethen|Beidenfleth|Beringstedt|Brokdorf|\
Dägeling|Fitzbek|Hennstedt|Hohenaspe|Holstenniendorf|Lütjenwestedt|Münsterdorf|Osterstedt|Ottenbüttel|\
Reher|Vaale|Wacken|Westermoor|Wewelsfleth|Sankt Michaelisdonn|Meldorf|Marne|Burg (Dithmarschen)|Eddelak|\
Friedrichskoog|Barlt|Eggstedt|Neufeld|Schafstedt|Süderhastedt|Windbergen|Heide|Büsum|Wesselburen|Albersdorf|\
Hemmingstedt|Lunden|Rehm-Flehde-Bargen|Tellingstedt|Nordhastedt|Dellstedt|Delve|Linden|Pahlen|Weddingstedt|\
Wöhrden|Wrohm|Husum|Bredstedt|Sankt Peter-Ording|Tönning|Garding|Friedrichstadt|Langenhorn|Nordstrand|\
Pellworm|Behrendorf|Bordelum|Drelsdorf|Haselund|Hattstedt|Högel|Hallig Hooge|Horstedt|Joldelund|Langeneß|\
Löwenstedt|Mildstedt|Oland|Norderstapel|Gröde|Oldenswort|Ostenfeld (Husum)|Rantrum|Schwabstedt|Seeth|\
Stapel|Tating|Tetenbüll|Viöl|Wester-Ohrstedt|Winnert|Witzwort|Niebüll|Leck|Risum-Lindholm|Süderlügum|\
Klanxbüll|Ladelund|Wyk auf Föhr|Nebel|Sylt|List auf Sylt|Wenningstedt-Braderup (Sylt)|Hörnum (Sylt)|Kampen (Sylt)|\
Oldenburg (Oldenburg)|Bad Zwischenahn|Friesoythe|Rastede|Edewecht|Großenkneten|Wardenburg|Hatten|Wiefelstede|\
Bösel|Varel|Zetel|Bockhorn|Jade|Wilhelmshaven|Wittmund|Schortens|Esens|Wangerland|Jever|Friedeburg|Sande|\
Langeoog|Spiekeroog|Wangerooge|Blomberg|Ochtersum|Norden|Hage|Upgant-Schott|Großheide|Norderney|Dornum|\
Westerholt|Juist|Baltrum|Aurich|Südbrookmerland|Großefehn|Ihlow|Wiesmoor|Westerstede|Uplengen|Barßel|\
Saterland|Apen|Emden|Krummhörn|Borkum|Hinte|Leer (Ostfriesland)|Moormerland|Westoverledingen|Rhauderfehn|\
Weener|Bunde|Hesel|Ostrhauderfehn|Jemgum|Nortmoor|Detern|Filsum|Papenburg|Dörpen|Esterwegen|Rhede (Ems)|\
Lorup|Surwold|Börger|Dersum|Walchum|Neubörger|Brake (Unterweser)|Elsfleth|Stadland|Ovelgönne|Nordenham|\
Butjadingen|Bassum|Sulingen|Twistringen|Harpstedt|Kirchdorf|Borstel|Ehrenburg|Mellinghausen|Schwaförden|\
Siedenburg|Sudwalde|Varrel|Verden (Aller)|Bruchhausen-Vilsen|Kirchlinteln|Dörverden|Hoya|Thedinghausen|\
Eystrup|Martfeld|Asendorf|Bücken|Rethem (Aller)|Blender|Riede|Rotenburg (Wümme)|Sottrum|Visselhövede|\
Scheeßel|Bothel|Fintel|Zeven|Tarmstedt|Sittensen|Bremervörde|Gnarrenburg|Selsingen|Kutenholz|Cuxhaven|\
Helgoland|Bremerhaven|Geestland|Loxstedt|Beverstedt|Schiffdorf|Hagen im Bremischen|Wurster Nordseeküste|\
Osterholz-Scharmbeck|Ritterhude|Worpswede|Hambergen|Delmenhorst|Ganderkesee|Wildeshausen|Hude (Oldb)|\
Dötlingen|Berne|Lemwerder|Bremen|Schwanewede|Stuhr|Achim|Weyhe|Syke|Lilienthal|Ottersberg|Oyten|Grasberg|\
Celle|Winsen (Aller)|Hambühren|Südheide|Wietze|Faßberg|Lachendorf|Nienhagen|Wathlingen|Wienhausen|Unterlüß|\
Eschede|Eldingen|Adelheidsdorf|Ahnsbeck|Beedenbostel|Bröckel|Eicklingen|Habighorst|Höfer|Hohne|Langlingen|\
Sprakensehl|Steinhorst|Ummern|Wittingen|Hankensbüttel|Bad Bodenteich|Wesendorf|Groß Oesingen|Lüder|Schönewörde|\
Wahrenholz|Salzwedel|Diesdorf|Kuhfelde|Lüchow (Wendland)|Dannenberg (Elbe)|Hitzacker (Elbe)|Clenze|Wustrow (Wendland)|\
Schnega|Bergen an der Dumme|Gartow|Damnatz|Göhrde|Gorleben|Gusborn|Höhbeck|Jameln|Karwitz|Küsten|Langendorf|\
Lemgow|Luckau (Wendland)|Lübbow|Neu Darchau|Prezelle|Schnackenburg|Trebel|Waddeweitz|Zernien|Uelzen|Bad Bevensen|\
Bienenbüttel|Suderburg|Wrestedt|Suhlendorf|Wriedel|Rosche|Ebstorf|Altenmedingen|Barum|Eimke|Emmendorf|\
Gerdau|Himbergen|Jelmstorf|Natendorf|Oetzen|Rätzlingen|Römstedt|Schwienau|Soltendieck|Stoetze|Weste|Soltau|\
Munster|Schneverdingen|Bispingen|Wietzendorf|Walsrode|Bad Fallingbostel|Schwarmstedt|Hodenhagen|Bomlitz|\
Hannover|Garbsen|Langenhagen|Laatzen|Barsinghausen|Wedemark|Isernhagen|Seelze|Burgwedel|Ronnenberg|Hemmingen|\
Wennigsen (Deister)|Pattensen|Gehrden|Elze|Salzhemmendorf|Gronau (Leine)|Banteln|Betheln|Brüggen|Eime|\
Alfeld (Leine)|Delligsen|Sibbesse|Freden (Leine)|Everode|Winzenburg|Duingen|Coppengrave|Hoyershausen|\
Marienhagen|Weenzen|Harbarnsen|Woltershausen|Hildesheim|Sarstedt|Bad Salzdetfurth|Bockenem|Nordstemmen|\
Schellerten|Harsum|Giesen|Söhlde|Holle|Algermissen|Lamspringe|Sehlem|Diekholzen|Peine|Edemissen|Ilsede|\
Lahstedt|Hohenhameln|Lehrte|Burgdorf|Uetze|Sehnde|Wunstorf|Neustadt am Rübenberge|Bad Nenndorf|Rehburg-Loccum|\
Rodenberg|Sachsenhagen|Suthfeld|Wölpinghausen|Hagenburg|Haste|Nienburg (Weser)|Stolzenau|Steyerberg|Uchte|\
Diepenau|Raddestorf|Warmsen|Marklohe|Balge|Wietzen|Liebenau|Binnen|Pennigsehl|Heemsen|Drakenburg|Haßbergen|\
Rohrsen|Landesbergen|Leese|Steimbke|Linsburg|Rodewald|Stöckse|Stadthagen|Bückeburg|Obernkirchen|Nienstädt|\
Helpsen|Hespe|Lindhorst|Beckedorf|Heuerßen|Lüdersfeld|Bad Eilsen|Ahnsen|Buchholz|Luhden|Niedernwöhren|\
Lauenhagen|Meerbeck|Nordsehl|Pollhagen|Wiedensahl|Rinteln|Auetal|Hameln|Bad Pyrmont|Springe|Hessisch Oldendorf|\
Bad Münder am Deister|Aerzen|Emmerthal|Coppenbrügge|Lauenau|Ottenstein|Herford|Bad Salzuflen|Hiddenhausen|\
Enger|Spenge|Bünde|Kirchlengern|Rödinghausen|Lübbecke|Espelkamp|Stemwede|Preußisch Oldendorf|Rahden|Minden|\
Porta Westfalica|Petershagen|Hille|Bad Oeynhausen|Löhne|Vlotho|Hüllhorst|Lemgo|Lügde|Barntrup|Kalletal|\
Dörentrup|Extertal|Detmold|Lage|Horn-Bad Meinberg|Schieder-Schwalenberg|Augustdorf|Steinheim|Bad Driburg|\
Brakel|Nieheim|Paderborn|Delbrück|Büren|Salzkotten|Hövelhof|Bad Lippspringe|Borchen|Bad Wünnenberg|Altenbeken|\
Schlangen|Gütersloh|Rheda-Wiedenbrück|Rietberg|Verl|Harsewinkel|Herzebrock-Clarholz|Langenberg|Bielefeld|\
Schloß Holte-Stukenbrock|Versmold|Halle|Oerlinghausen|Leopoldshöhe|Werther|Borgholzhausen|Kassel|Melsungen|\
Baunatal|Fuldatal|Vellmar|Lohfelden|Kaufungen|Niestetal|Schauenburg|Fuldabrück|Gudensberg|Spangenberg|\
Zierenberg|Ahnatal|Edermünde|Helsa|Guxhagen|Niedenstein|Bad Emstal|Naumburg|Espenau|Habichtswald|Söhrewald|\
Malsfeld|Morschen|Körle|Nieste|Hann. Münden|Staufenberg|Reinhardshagen|Hofgeismar|Immenhausen|Calden|\
Bad Karlshafen|Trendelburg|Grebenstein|Wesertal|Warburg|Marsberg|Borgentreich|Willebadessen|Bad Arolsen|\
Wolfhagen|Volkmarsen|Diemelstadt|Twistetal|Breuna|Korbach|Willingen (Upland)|Waldeck|Vöhl|Diemelsee|Bad Wildungen|\
Edertal|Fritzlar|Homberg (Efze)|Borken (Hessen)|Felsberg|Wabern|Knüllwald|Bad Zwesten|Neuental|Schwalmstadt|\
Frielendorf|Willingshausen|Gilserberg|Jesberg|Ottrau|Schrecksbach|Schwarzenborn|Marburg|Frankenberg (Eder)|\
Gladenbach|Bad Endbach|Wetter (Hessen)|Ebsdorfergrund|Battenberg (Eder)|Cölbe|Lahntal|Weimar (Lahn)|Burgwald|\
Lohra|Lichtenfels|Allendorf (Eder)|Frankenau|Fronhausen|Haina (Kloster)|Hatzfeld (Eder)|Münchhausen|Rosenthal|\
Biedenkopf|Dautphetal|Breidenbach|Steffenberg|Stadtallendorf|Kirchhain|Neustadt (Hessen)|Rauschenberg|\
Gemünden (Wohra)|Amöneburg|Wohratal|Grünberg|Homberg (Ohm)|Laubach|Mücke|Ulrichstein|Gemünden (Felda)|\
Gießen|Hungen|Pohlheim|Buseck|Lich|Langgöns|Wettenberg|Biebertal|Reiskirchen|Heuchelheim|Lollar|Fernwald|\
Allendorf (Lumda)|Butzbach|Münzenberg|Rockenberg|Wetzlar|Solms|Aßlar|Braunfels|Hüttenberg|Ehringshausen|\
Lahnau|Leun|Schöffengrund|Hohenahr|Waldsolms|Bischoffen|Dillenburg|Haiger|Eschenburg|Dietzhölztal|Angelburg|\
Herborn|Greifenstein|Mittenaar|Driedorf|Sinn|Breitscheid|Siegbach|Weilburg|Weilmünster|Löhnberg|Mengerskirchen|\
Weinbach|Merenberg|Fulda|Hünfeld|Künzell|Petersberg|Flieden|Schlitz|Hilders|Neuhof|Eichenzell|Gersfeld (Rhön)|\
Eiterfeld|Großenlüder|Tann (Rhön)|Hofbieber|Kalbach|Burghaun|Hosenfeld|Ebersburg|Dipperz|Poppenhausen (Wasserkuppe)|\
Haunetal|Nüsttal|Rasdorf|Bebra|Rotenburg an der Fulda|Sontra|Wildeck|Alheim|Nentershausen|Ronshausen|\
Cornberg|Bad Hersfeld|Heringen (Werra)|Philippsthal (Werra)|Niederaula|Kirchheim|Schenklengsfeld|Oberaula|\
Hauneck|Hohenroda|Neuenstein|Breitenbach am Herzberg|Friedewald|Alsfeld|Schwalmtal|Kirtorf|Grebenau|Feldatal|\
Antrifttal|Romrod|Lauterbach (Hessen)|Grebenhain|Herbstein|Bad Salzschlirf|Wartenberg|Lautertal (Vogelsberg)|\
Schlüchtern|Sinntal|Steinau an der Straße|Freiensteinau|Vacha|Unterbreizbach|Geisa|Bad Salzungen|Bad Liebenstein|\
Kaltennordheim|Barchfeld-Immelborn|Weilar|Krayenberggemeinde|Dermbach|Göttingen|Duderstadt|Bovenden|Rosdorf|\
Dransfeld|Gleichen|Ebergötzen|Adelebsen|Northeim|Uslar|Nörten-Hardenberg|Hardegsen|Moringen|Katlenburg-Lindau|\
Bodenfelde|Hattorf am Harz|Wulften am Harz|Witzenhausen|Hessisch Lichtenau|Bad Sooden-Allendorf|Großalmerode|\
Neu-Eichenberg|Eschwege|Meinhard|Wanfried|Waldkappel|Wehretal|Meißner|Herleshausen|Ringgau|Berkatal|Weißenborn|\
Heilbad Heiligenstadt|Uder|Leinefelde-Worbis|Breitenworbis|Sonnenstein|Dingelstädt|Niederorschel|Küllstedt|\
Herzberg am Harz|Bad Lauterberg im Harz|Gieboldehausen|Bad Sachsa|Sankt Andreasberg|Walkenried|Wieda|\
Zorge|Osterode am Harz|Bad Grund (Harz)|Einbeck|Bad Gandersheim|Dassel|Kalefeld|Holzminden|Bodenwerder|\
Stadtoldendorf|Eschershausen|Dielmissen|Lüerdissen|Bevern|Golmbach|Holenberg|Negenborn|Polle|Heinsen|\
Höxter|Beverungen|Boffzen|Marienmünster|Lauenförde|Fürstenberg|Braunschweig|Königslutter am Elm|Vechelde|\
Cremlingen|Lehre|Schöppenstedt|Sickte|Wendeburg|Schwülper|Salzgitter|Lengede|Baddeckenstedt|Elbe|Haverlah|\
Heere|Sehlde|Wolfenbüttel|Börßum|Schladen-Werla|Remlingen|Denkte|Hedeper|Kissenbrück|Roklum|Semmenstedt|\
Wittmar|Helmstedt|Schöningen|Grasleben|Büddenstedt|Süpplingen|Räbke|Süpplingenburg|Warberg|Wolsdorf|Jerxheim|\
Beierstedt|Gevensleben|Ingeleben|Söllingen|Twieflingen|Wolfsburg|Velpke|Bahrdorf|Danndorf|Grafhorst|Groß Twülpstedt|\
Brome|Bergfeld|Ehra-Lessien|Parsau|Rühen|Tiddische|Tülau|Barwedel|Jembke|Tappenbeck|Klötze|Beetzendorf|\
Gifhorn|Sassenburg|Meine|Adenbüttel|Didderse|Rötgesbüttel|Vordorf|Meinersen|Müden (Aller)|Leiferde|Hillerse|\
Calberlah|Isenbüttel|Ribbesbüttel|Wasbüttel|Weyhausen|Bokensdorf|Osloß|Wagenhoff|Goslar|Bad Harzburg|\
Clausthal-Zellerfeld|Langelsheim|Braunlage|Liebenburg|Wildemann|Seesen|Lutter am Barenberge|Halberstadt|\
Groß Quenstedt|Wegeleben|Harsleben|Osterwieck|Dardesheim|Huy|Wernigerode|Ilsenburg (Harz)|Oberharz am Brocken|\
Blankenburg (Harz)|Derenburg|Magdeburg|Wanzleben-Börde|Hohe Börde|Sülzetal|Biederitz|Barleben|Schönebeck (Elbe)|\
Bördeland|Calbe (Saale)|Gommern|Barby|Zerbst/Anhalt|Möckern|Burg|Genthin|Elbe-Parey|Jerichow|Wolmirstedt|\
Haldensleben|Erxleben|Calvörde|Siestedt|Eilsleben|Oschersleben (Bode)|Hötensleben|Gröningen|Staßfurt|\
Egeln|Güsten|Hecklingen|Börde-Hakel|Tangerhütte|Schönhausen (Elbe)|Havelberg|Stendal|Rochau|Tangermünde|\
Arneburg|Bismark (Altmark)|Osterburg (Altmark)|Seehausen (Altmark)|Arendsee (Altmark)|Kalbe (Milde)|Gardelegen|\
Oebisfelde-Weferlingen|Düsseldorf|Meerbusch|Erkrath|Hilden|Langenfeld (Rheinland)|Monheim am Rhein|Mettmann|\
Ratingen|Mönchengladbach|Nettetal|Korschenbroich|Jüchen|Niederkrüchten|Neuss|Grevenbroich|Dormagen|Kaarst|\
Rommerskirchen|Viersen|Erkelenz|Hückelhoven|Wegberg|Wassenberg|Wuppertal|Radevormwald|Wülfrath|Hückeswagen|\
Velbert|Heiligenhaus|Solingen|Haan|Leichlingen (Rheinland)|Remscheid|Wermelskirchen|Dortmund|Lünen|Castrop-Rauxel|\
Herne|Bochum|Essen|Mülheim an der Ruhr|Hattingen|Sprockhövel|Recklinghausen|Herten|Datteln|Haltern am See|\
Waltrop|Oer-Erkenschwick|Marl|Gelsenkirchen|Gladbeck|Oberhausen|Bottrop|Dorsten|Borken|Velen|Raesfeld|\
Südlohn|Heiden|Bocholt|Rhede|Isselburg|Emmerich am Rhein|Rees|Wesel|Hamminkeln|Xanten|Schermbeck|Alpen|\
Dinslaken|Voerde (Niederrhein)|Hünxe|Duisburg|Moers|Kamp-Lintfort|Rheinberg|Neukirchen-Vluyn|Rheurdt|\
Kleve|Kalkar|Bedburg-Hau|Kranenburg|Goch|Uedem|Geldern|Kevelaer|Straelen|Kerken|Weeze|Issum|Sonsbeck|\
Wachtendonk|Krefeld|Willich|Kempen|Tönisvorst|Grefrath|Münster|Warendorf|Dülmen|Greven|Emsdetten|Telgte|\
Nottuln|Senden|Drensteinfurt|Sendenhorst|Havixbeck|Sassenberg|Altenberge|Ostbevern|Everswinkel|Nordwalde|\
Beelen|Laer|Saerbeck|Rheine|Bad Bentheim|Schüttorf|Hörstel|Spelle|Emsbüren|Wettringen|Hopsten|Salzbergen|\
Nordhorn|Steinfurt|Gronau (Westf.)|Ochtrup|Horstmar|Heek|Schöppingen|Metelen|Coesfeld|Ahaus|Vreden|Stadtlohn|\
Gescher|Rosendahl|Billerbeck|Reken|Legden|Osnabrück|Georgsmarienhütte|Wallenhorst|Bissendorf|Bad Essen|\
Bohmte|Hagen am Teutoburger Wald|Hilter am Teutoburger Wald|Ostercappeln|Bad Iburg|Belm|Bad Laer|Dissen am Teutoburger Wald|\
Hasbergen|Bad Rothenfelde|Glandorf|Melle|Diepholz|Vechta|Lohne (Oldenburg)|Damme|Barnstorf|Dinklage|Wagenfeld|\
Goldenstedt|Visbek|Neuenkirchen-Vörden|Steinfeld (Oldenburg)|Lemförde|Holdorf|Rehden|Bakum|Drebber|Lembruch|\
Ibbenbüren|Westerkappeln|Mettingen|Lotte|Recke|Lengerich|Lienen|Tecklenburg|Ladbergen|Bramsche|Ankum|\
Fürstenau|Bersenbrück|Alfhausen|Gehrde|Rieste|Voltlage|Quakenbrück|Löningen|Berge|Essen (Oldenburg)|Badbergen|\
Menslage|Nortrup|Cloppenburg|Garrel|Emstek|Lastrup|Cappeln (Oldenburg)|Molbergen|Lindern (Oldenburg)|\
Meppen|Haren (Ems)|Haselünne|Geeste|Sögel|Werlte|Lathen|Twist|Herzlake|Lähden|Klein Berßen|Niederlangen|\
Lingen (Ems)|Emlichheim|Neuenhaus|Freren|Wietmarschen|Uelsen|Bawinkel|Hoogstede|Itterbeck|Wilsum|Bergheim|\
Kerpen|Bedburg|Elsdorf|Frechen|Pulheim|Brühl|Hürth|Erftstadt|Wesseling|Köln|Leverkusen|Burscheid|Bergisch Gladbach|\
Overath|Rösrath|Kürten|Odenthal|Waldbröl|Windeck|Reichshof|Nümbrecht|Morsbach|Friesenhagen|Gummersbach|\
Wiehl|Wipperfürth|Bergneustadt|Marienheide|Engelskirchen|Lindlar|Aachen|Herzogenrath|Würselen|Simmerath|\
Monschau|Roetgen|Stolberg (Rhld.)|Stolberg (Rheinland)|Eschweiler|Düren|Kreuzau|Langerwehe|Niederzier|\
Nideggen|Nörvenich|Vettweiß|Hürtgenwald|Heimbach|Merzenich|Jülich|Linnich|Titz|Aldenhoven|Inden|Alsdorf|\
Baesweiler|Geilenkirchen|Heinsberg|Übach-Palenberg|Gangelt|Bonn|Bornheim|Meckenheim|Wachtberg|Alfter|\
Rheinbach|Remagen|Schalkenbach|Bad Neuenahr-Ahrweiler|Sinzig|Bad Breisig|Grafschaft|Altenahr|Ahrbrück|\
Dernau|Mayschoß|Adenau|Wershofen|Antweiler|Barweiler|Kelberg|Linz am Rhein|Bad Hönningen|Vettelschoß|\
Sankt Katharinen (Landkreis Neuwied)|Asbach|Unkel|Neustadt (Wied)|Windhagen|Erpel|Bad Honnef|Rheinbreitbach|\
Königswinter|Siegburg|Sankt Augustin|Hennef (Sieg)|Eitorf|Lohmar|Much|Ruppichteroth|Neunkirchen-Seelscheid|\
Troisdorf|Niederkassel|Euskirchen|Mechernich|Bad Münstereifel|Zülpich|Swisttal|Weilerswist|Kall|Schleiden|\
Hellenthal|Blankenheim|Nettersheim|Dahlem|Trier|Welschbillig|Kordel|Langsur|Newel|Ralingen|Trierweiler|\
Zemmer|Zerf|Pluwig|Osburg|Mertesdorf|Waldrach|Konz|Pellingen|Wasserliesch|Schweich|Leiwen|Fell|Föhren|\
Kenn|Mehring|Neumagen-Dhron|Trittenheim|Hermeskeil|Gusenburg|Reinsfeld|Neuhütten|Thalfang|Malborn|Kell am See|\
Schillingen|Saarburg|Ayl|Freudenburg|Irsch|Nittel|Serrig|Tawern|Wincheringen|Wiltingen|Bernkastel-Kues|\
Monzelfeld|Kleinich|Maring-Noviand|Mülheim an der Mosel|Wintrich|Zeltingen-Rachtig|Morbach|Piesport|Wittlich|\
Osann-Monzel|Hetzerath|Klausen|Landscheid|Salmtal|Spangdahlem|Manderscheid|Bettenfeld|Großlittgen|Kröv|\
Bausendorf|Ürzig|Daun|Mehren|Gillenfeld|Gerolstein|Pelm|Birresborn|Hillesheim|Walsdorf|Üxheim|Jünkerath|\
Esch|Schüller|Lissendorf|Stadtkyll|Prüm|Pronsfeld|Bleialf|Büdesheim|Hallschlag|Lasel|Schönecken|Winterspelt|\
Lützkampen|Üttfeld|Bitburg|Rittersdorf|Bettingen|Dudeldorf|Waxweiler|Kyllburg|Badem|Speicher|Preist|Irrel|\
Echternacherbrück|Bollendorf|Mettendorf|Arzfeld|Daleiden|Mainz|Ingelheim am Rhein|Alzey|Bechtolsheim|\
Flonheim|Gau-Odernheim|Wiesbaden|Budenheim|Nieder-Olm|Ober-Olm|Stadecken-Elsheim|Oppenheim|Mommenheim|\
Nierstein|Wörrstadt|Armsheim|Saulheim|Bodenheim|Harxheim|Nackenheim|Bingen am Rhein|Weiler bei Bingen|\
Bacharach|Münster-Sarmsheim|Waldalgesheim|Oberwesel|Niederburg|Gau-Algesheim|Ockenheim|Stromberg|Seibersbach|\
Langenlonsheim|Guldental|Gensingen|Grolsheim|Simmern/Hunsrück|Tiefenbach|Kirchberg (Hunsrück)|Dickenschied|\
Sohren|Gemünden|Büchenbeuren|Rheinböllen|Argenthal|Ellern (Hunsrück)|Riesweiler|Bad Kreuznach|Hackenheim|\
Bretzenheim|Bad Sobernheim|Staudernheim|Monzingen|Odernheim am Glan|Sprendlingen|Wallertheim|Norheim|\
Meisenheim|Rehborn|Rüdesheim|Hargesheim|Waldböckelheim|Wöllstein|Gau-Bickelheim|Kirn|Simmertal|Hennweiler|\
Hundsbach|Rhaunen|Bundenbach|Merxheim|Seesbach|Idar-Oberstein|Herrstein|Niederwörresbach|Birkenfeld|Brücken|\
Hoppstädten-Weiersbach|Baumholder|Ruschberg|Berschweiler bei Baumholder|Koblenz|Lahnstein|Bad Ems|Dausenau|\
Fachbach|Boppard|Bendorf|Vallendar|Urbar|Weitersburg|Höhr-Grenzhausen|Hillscheid|Hilgert|Mülheim-Kärlich|\
Urmitz|Ransbach-Baumbach|Nauort|Selters (Westerwald)|Ötzingen|Herschbach|Treis-Karden|Müden (Mosel)|Dierdorf|\
Roßbach|Großmaischeid|Emmelshausen|Halsenbach|Kastellaun|Beltheim|Leiningen|Münstermaifeld|Lonnig|Ochtendung|\
Puderbach|Dürrholz|Raubach|Urbach|Rhens|Spay|Waldesch|Sankt Goar|Kobern-Gondorf|Dieblich|Winningen|Neuhäusel|\
Eitelborn|Braubach|Osterspai|Kamp-Bornhofen|Sankt Goarshausen|Weisel|Kaub|Nastätten|Miehlen|Katzenelnbogen|\
Schönborn|Nassau|Singhofen|Montabaur|Hundsangen|Wirges|Mogendorf|Siershahn|Dernbach (Westerwald)|Westerburg|\
Langenhahn|Höhn|Bad Marienberg (Westerwald)|Hof|Rennerod|Hellenhahn-Schellenberg|Neuwied|Weißenthurm|\
Rengsdorf|Melsbach|Anhausen|Straßenhaus|Waldbreitbach|Niederbreitbach|Horhausen (Westerwald)|Willroth|\
Rheinbrohl|Leutesdorf|Andernach|Kretz|Plaidt|Kruft|Nickenich|Saffig|Niederzissen|Wassenach|Brohl-Lützing|\
Burgbrohl|Mayen|Ettringen|Kottenheim|Mendig|Weibern|Kempenich|Polch|Mertloch|Binningen|Kaisersesch|Düngenheim|\
Ulmen|Uersfeld|Retterath|Cochem|Bruttig-Fankel|Klotten|Senheim|Ellenz-Poltersdorf|Büchel|Gevenich|Lutzerath|\
Alflen|Pommern|Traben-Trarbach|Irmenach|Enkirch|Zell (Mosel)|Peterswald-Löffelscheid|Bullay|Reil|Pünderich|\
Bad Bertrich|Blankenrath|Briedel|Mastershausen|Siegen|Kreuztal|Wilnsdorf|Netphen|Freudenberg|Hilchenbach|\
Neunkirchen|Burbach|Bad Berleburg|Bad Laasphe|Erndtebrück|Lennestadt|Schmallenberg|Kirchhundem|Finnentrop|\
Attendorn|Olpe|Wenden|Drolshagen|Betzdorf|Steinebach/Sieg|Wissen|Roth|Kirchen (Sieg)|Mudersbach|Herdorf|\
Daaden|Niederfischbach|Hamm (Sieg)|Elkenroth|Gebhardshain|Katzwinkel (Sieg)|Nauroth|Scheuerfeld|Weitefeld|\
Birken-Honigsessen|Pracht|Altenkirchen (Westerwald)|Helmenzen|Steimel|Hachenburg|Malberg|Flammersfeld|\
Weyerbusch|Mammelzen|Neitersen|Oberdreis|Oberlahr|Alpenrod|Hattert|Nister|Nistertal|Unnau|Hagen|Schwerte|\
Ennepetal|Gevelsberg|Wetter (Ruhr)|Herdecke|Schwelm|Breckerfeld|Witten|Lüdenscheid|Meinerzhagen|Halver|\
Kierspe|Schalksmühle|Iserlohn|Hemer|Menden (Sauerland)|Fröndenberg/Ruhr|Wickede (Ruhr)|Altena|Nachrodt-Wiblingwerde|\
Werdohl|Balve|Neuenrade|Plettenberg|Herscheid|Hamm|Kamen|Bergkamen|Bönen|Ahlen|Beckum|Oelde|Ennigerloh|\
Wadersloh|Lüdinghausen|Werne|Selm|Ascheberg|Nordkirchen|Olfen|Unna|Holzwickede|Werl|Ense|Soest|Bad Sassendorf|\
Lippetal|Welver|Möhnesee|Lippstadt|Warstein|Geseke|Erwitte|Rüthen|Anröchte|Arnsberg|Sundern (Sauerland)|\
Meschede|Eslohe (Sauerland)|Bestwig|Brilon|Olsberg|Winterberg|Medebach|Hallenberg|Frankfurt am Main|Bad Vilbel|\
Nidderau|Schöneck|Niederdorfelden|Friedberg (Hessen)|Karben|Rosbach v. d. Höhe|Niddatal|Florstadt|Wölfersheim|\
Reichelsheim (Wetterau)|Wöllstadt|Echzell|Bad Nauheim|Ober-Mörlen|Usingen|Neu-Anspach|Wehrheim|Weilrod|\
Grävenwiesbach|Bad Homburg v. d. Höhe|Friedrichsdorf|Schmitten|Oberursel (Taunus)|Steinbach (Taunus)|\
Königstein im Taunus|Kronberg im Taunus|Glashütten|Offenbach am Main|Rodgau|Dietzenbach|Heusenstamm|Mühlheim am Main|\
Obertshausen|Langen (Hessen)|Neu-Isenburg|Dreieich|Rödermark|Egelsbach|Hanau|Maintal|Bruchköbel|Seligenstadt|\
Langenselbold|Hainburg|Rodenbach|Erlensee|Mainhausen|Großkrotzenburg|Neuberg|Hammersbach|Gelnhausen|Freigericht|\
Gründau|Linsengericht|Hasselroth|Biebergemünd|Wächtersbach|Bad Orb|Bad Soden-Salmünster|Birstein|Brachttal|\
Jossgrund|Flörsbachtal|Büdingen|Nidda|Altenstadt|Schotten|Ortenberg|Gedern|Ranstadt|Limeshain|Glauburg|\
Hirzenhain|Kefenrod|Aschaffenburg|Alzenau|Großostheim|Hösbach|Goldbach|Mömbris|Obernburg am Main|Karlstein am Main|\
Kahl am Main|Kleinostheim|Haibach|Stockstadt am Main|Mainaschaff|Elsenfeld|Schöllkrippen|Geiselbach|Kleinkahl|\
Krombach|Wiesen|Sulzbach am Main|Kleinwallstadt|Hausen|Niedernberg|Laufach|Leidersbach|Mömlingen|Bessenbach|\
Waldaschaff|Rothenbuch|Eschau|Glattbach|Johannesberg|Großwallstadt|Heigenbrücken|Heinrichsthal|Heimbuchenthal|\
Dammbach|Mespelbrunn|Sailauf|Weibersbrunn|Miltenberg|Erlenbach am Main|Klingenberg am Main|Amorbach|Großheubach|\
Kleinheubach|Laudenbach|Bürgstadt|Eichenbühl|Kirchzell|Mönchberg|Röllbach|Weilbach|Wörth am Main|Darmstadt|\
Pfungstadt|Weiterstadt|Seeheim-Jugenheim|Griesheim|Reinheim|Mühltal|Ober-Ramstadt|Roßdorf|Reichelsheim (Odenwald)|\
Erzhausen|Brensbach|Modautal|Groß-Bieberau|Bickenbach|Fischbachtal|Fränkisch-Crumbach|Messel|Groß-Gerau|\
Mörfelden-Walldorf|Riedstadt|Nauheim|Büttelborn|Gernsheim|Biebesheim am Rhein|Stockstadt am Rhein|Bensheim|\
Heppenheim (Bergstraße)|Lorsch|Fürth|Alsbach-Hähnlein|Rimbach|Zwingenberg|Lindenfels|Einhausen|Lautertal (Odenwald)|\
Grasellenbach|Erbach|Michelstadt|Bad König|Höchst im Odenwald|Oberzent|Breuberg|Lützelbach|Brombachtal|\
Mossautal|Dieburg|Groß-Umstadt|Babenhausen|Münster (Hessen)|Groß-Zimmern|Schaafheim|Otzberg|Eppertshausen|\
Taunusstein|Hochheim am Main|Bad Schwalbach|Heidenrod|Aarbergen|Hohenstein|Eltville am Rhein|Geisenheim|\
Oestrich-Winkel|Rüdesheim am Rhein|Schlangenbad|Lorch|Walluf|Kiedrich|Rüsselsheim am Main|Flörsheim am Main|\
Kelsterbach|Ginsheim-Gustavsburg|Trebur|Bischofsheim|Raunheim|Idstein|Bad Camberg|Niedernhausen|Waldems|\
Limburg an der Lahn|Gückingen|Diez|Hadamar|Runkel|Hünfelden|Dornburg|Elz|Villmar|Brechen|Beselich|Selters (Taunus)|\
Waldbrunn (Westerwald)|Hahnstätten|Altendiez|Birlenbach|Elbtal|Niederneisen|Hofheim am Taunus|Eschborn|\
Kelkheim (Taunus)|Hattersheim am Main|Bad Soden am Taunus|Eppstein|Schwalbach am Taunus|Kriftel|Liederbach am Taunus|\
Sulzbach (Taunus)|Saarbrücken|Heusweiler|Kleinblittersdorf|Sulzbach/Saar|Quierschied|Riegelsberg|Friedrichsthal|\
Völklingen|Püttlingen|Großrosseln|Bous|St. Ingbert|Mandelbachtal|Homburg|Blieskastel|Bexbach|Gersheim|\
Kirkel|Zweibrücken|Kleinsteinhausen|Contwig|Hornbach|Kleinbundenbach|Dellfeld|Bottenbach|Maßweiler|Reifenberg|\
Rieschweiler-Mühlbach|Illingen|Ottweiler|Eppelborn|Schiffweiler|Spiesen-Elversberg|Merchweiler|St. Wendel|\
Nonnweiler|Nohfelden|Freisen|Tholey|Namborn|Marpingen|Oberthal|Merzig|Losheim am See|Wadern|Mettlach|\
Beckingen|Perl|Weiskirchen|Saarlouis|Dillingen/Saar|Schwalbach|Rehlingen-Siersburg|Wadgassen|Saarwellingen|\
Wallerfangen|Überherrn|Ensdorf|Nalbach|Lebach|Schmelz|Landstuhl|Queidersbach|Kindsbach|Kusel|Pfeffelbach|\
Ramstein-Miesenbach|Steinwenden|Hütschenhausen|Altenglan|Rammelsbach|Bruchmühlbach-Miesau|Bechhofen|Schönenberg-Kübelberg|\
Altenkirchen|Brücken (Pfalz)|Glan-Münchweiler|Herschweiler-Pettersheim|Waldmohr|Breitenbach|Wallhalben|\
Hermersberg|Pirmasens|Vinningen|Lemberg|Rodalben|Clausen|Münchweiler an der Rodalb|Thaleischweiler-Fröschen|\
Höheinöd|Dahn|Fischbach bei Dahn|Hinterweidenthal|Ludwigshafen am Rhein|Bad Dürkheim|Schifferstadt|Mutterstadt|\
Limburgerhof|Altrip|Dannstadt-Schauernheim|Hochdorf-Assenheim|Rödersheim-Gronau|Maxdorf|Birkenheide|Fußgönheim|\
Neuhofen|Deidesheim|Forst an der Weinstraße|Niederkirchen bei Deidesheim|Ruppertsberg|Wachenheim an der Weinstraße|\
Ellerstadt|Friedelsheim|Gönnheim|Waldsee|Otterstadt|Erpolzheim|Kallstadt|Frankenthal (Pfalz)|Gerolsheim|\
Bobenheim-Roxheim|Lambsheim|Dirmstein|Freinsheim|Weisenheim am Sand|Heßheim|Beindersheim|Grünstadt|Kindenheim|\
Weisenheim am Berg|Bockenheim an der Weinstraße|Ebertsheim|Kirchheim an der Weinstraße|Obrigheim (Pfalz)|\
Kirchheimbolanden|Mauchenheim|Bolanden|Marnheim|Eisenberg (Pfalz)|Ramsen|Göllheim|Albisheim (Pfrimm)|\
Hettenleidelheim|Tiefenthal|Carlsberg|Altleiningen|Wattenheim|Speyer|Römerberg|Lingenfeld|Freisbach|Lustadt|\
Schwegenheim|Weingarten (Pfalz)|Westheim (Pfalz)|Dudenhofen|Hanhofen|Harthausen|Gommersheim|Zeiskam|Neustadt an der Weinstraße|\
Haßloch|Böhl-Iggelheim|Lambrecht (Pfalz)|Frankenstein|Elmstein|Esthal|Lindenberg|Weidenthal|Edenkoben|\
Freimersheim (Pfalz)|Edesheim|Maikammer|Kirrweiler (Pfalz)|Worms|Osthofen|Eich|Alsheim|Gimbsheim|Hamm am Rhein|\
Mettenheim|Guntersblum|Dorn-Dürkheim|Wintersheim|Monsheim|Offstein|Flörsheim-Dalsheim|Westhofen|Bechtheim|\
Dittelsheim-Heßloch|Gundersheim|Gundheim|Kaiserslautern|Enkenbach-Alsenborn|Mehlingen|Neuhemsbach|Sembach|\
Weilerbach|Mackenbach|Hochspeyer|Fischbach|Otterberg|Heiligenmoschel|Niederkirchen|Schallodenbach|Trippstadt|\
Krickenbach|Schopp|Waldfischbach-Burgalben|Geiselberg|Heltersberg|Schmalenberg|Winnweiler|Höringen|Börrstadt|\
Lohnsfeld|Münchweiler an der Alsenz|Sippersfeld|Otterbach|Hirschhorn/Pfalz|Katzweiler|Mehlbach|Olsbrücken|\
Lauterecken|Medard|Grumbach|Langweiler|Odenbach|Offenbach-Hundheim|Wolfstein|Rothselberg|Eßweiler|Hinzweiler|\
Kreimbach-Kaulbach|Nußbach|Rockenhausen|Steinbach am Donnersberg|Dielkirchen|Gerbach|Dannenfels|Dreisen|\
Imsbach|Kriegsfeld|Alsenz|Gaugrehweiler|Obermoschel|Feilbingert|Hallgarten|Becherbach|Callbach|Mannheim|\
Viernheim|Ladenburg|Edingen-Neckarhausen|Heddesheim|Ilvesheim|Lampertheim|Bürstadt|Biblis|Groß-Rohrheim|\
Schwetzingen|Waghäusel|Hockenheim|Ketsch|St. Leon-Rot|Oberhausen-Rheinhausen|Reilingen|Altlußheim|Neulußheim|\
Heidelberg|Neckargemünd|Wiesloch|Leimen|Walldorf|Schriesheim|Sandhausen|Eppelheim|Dossenheim|Nußloch|\
Rauenberg|Dielheim|Neckarsteinach|Mühlhausen|Bammental|Schönau|Gaiberg|Heiligkreuzsteinach|Malsch|Mauer|\
Wiesenbach|Wilhelmsfeld|Eberbach|Mudau|Waldbrunn|Hirschhorn (Neckar)|Schönbrunn|Neckargerach|Weinheim|\
Wald-Michelbach|Birkenau|Hirschberg an der Bergstraße|Hemsbach|Mörlenbach|Gorxheimertal|Abtsteinach|Stuttgart|\
Fellbach|Leinfelden-Echterdingen|Filderstadt|Kornwestheim|Korntal-Münchingen|Gerlingen|Böblingen|Sindelfingen|\
Herrenberg|Holzgerlingen|Weil im Schönbuch|Schönaich|Magstadt|Waldenbuch|Gärtringen|Grafenau|Gäufelden|\
Jettingen|Aidlingen|Ehningen|Steinenbronn|Bondorf|Nufringen|Altdorf|Hildrizhausen|Mötzingen|Leonberg|\
Ditzingen|Weil der Stadt|Renningen|Rutesheim|Weissach|Friolzheim|Heimsheim|Mönsheim|Wimsheim|Waiblingen|\
Winnenden|Weinstadt|Kernen im Remstal|Leutenbach|Korb|Schwaikheim|Backnang|Murrhardt|Wüstenrot|Aspach|\
Auenwald|Weissach im Tal|Sulzbach an der Murr|Affalterbach|Althütte|Oppenweiler|Allmersbach im Tal|Burgstetten|\
Großerlach|Spiegelberg|Ludwigsburg|Vaihingen an der Enz|Marbach am Neckar|Asperg|Remseck am Neckar|Freiberg am Neckar|\
Möglingen|Schwieberdingen|Markgröningen|Steinheim an der Murr|Beilstein|Oberstenfeld|Großbottwar|Benningen am Neckar|\
Erdmannhausen|Tamm|Eberdingen|Kirchberg an der Murr|Oberriexingen|Tübingen|Rottenburg am Neckar|Mössingen|\
Ammerbuch|Pliezhausen|Kusterdingen|Ofterdingen|Dettenhausen|Kirchentellinsfurt|Walddorfhäslach|Dußlingen|\
Hirrlingen|Nehren|Neustetten|Horb am Neckar|Sulz am Neckar|Dornhan|Waldachtal|Starzach|Eutingen im Gäu|\
Empfingen|Vöhringen|Nagold|Altensteig|Wildberg|Haiterbach|Ebhausen|Simmersfeld|Egenhausen|Rohrdorf|Freudenstadt|\
Baiersbronn|Alpirsbach|Dornstetten|Pfalzgrafenweiler|Loßburg|Glatten|Grömbach|Schopfloch|Seewald|Wörnersberg|\
Balingen|Rosenfeld|Geislingen|Schömberg|Dautmergen|Dormettingen|Dotternhausen|Hausen am Tann|Nusplingen|\
Obernheim|Ratshausen|Weilen unter den Rinnen|Zimmern unter der Burg|Hechingen|Burladingen|Haigerloch|\
Bisingen|Bodelshausen|Rangendingen|Grosselfingen|Jungingen|Neufra|Albstadt|Meßstetten|Winterlingen|Bitz|\
Schwenningen|Straßberg|Sigmaringen|Gammertingen|Krauchenwies|Stetten am kalten Markt|Bingen|Hettingen|\
Inzigkofen|Scheer|Sigmaringendorf|Veringenstadt|Münsingen|Gomadingen|Hayingen|Heroldstatt|Mehrstetten|\
Pfronstetten|Metzingen|Bad Urach|Dettingen an der Erms|Grabenstetten|Hülben|Riederich|Römerstein|Westerheim|\
Nürtingen|Aichtal|Frickenhausen|Neuffen|Oberboihingen|Wolfschlugen|Neckartenzlingen|Altenriet|Bempflingen|\
Beuren|Grafenberg|Großbettlingen|Kohlberg|Neckartailfingen|Schlaitdorf|Unterensingen|Reutlingen|Pfullingen|\
Eningen unter Achalm|Lichtenstein|Gomaringen|St. Johann|Trochtelfingen|Sonnenbühl|Wannweil|Engstingen|\
Göppingen|Eislingen/Fils|Ebersbach an der Fils|Uhingen|Donzdorf|Süßen|Salach|Bad Boll|Heiningen|Albershausen|\
Rechberghausen|Adelberg|Aichelberg|Birenbach|Börtlingen|Dürnau|Eschenbach|Gammelshausen|Hattenhofen|Lauterstein|\
Ottenbach|Schlat|Wäschenbeuren|Wangen|Zell unter Aichelberg|Plochingen|Kirchheim unter Teck|Weilheim an der Teck|\
Wendlingen am Neckar|Wernau (Neckar)|Lenningen|Köngen|Reichenbach an der Fils|Dettingen unter Teck|Bissingen an der Teck|\
Erkenbrechtsweiler|Hochdorf|Holzmaden|Neidlingen|Notzingen|Ohmden|Owen|Schlierbach|Geislingen an der Steige|\
Deggingen|Kuchen|Gingen an der Fils|Bad Überkingen|Amstetten|Bad Ditzenbach|Gruibingen|Hohenstadt|Mühlhausen im Täle|\
Wiesensteig|Aalen|Bopfingen|Oberkochen|Neresheim|Abtsgmünd|Essingen|Hüttlingen|Westhausen|Lauchheim|Kirchheim am Ries|\
Riesbürg|Ellwangen (Jagst)|Unterschneidheim|Adelmannsfelden|Ellenberg|Jagstzell|Neuler|Rainau|Rosenberg|\
Stödtlen|Tannhausen|Wört|Schwäbisch Gmünd|Heubach|Waldstetten|Alfdorf|Mutlangen|Böbingen an der Rems|\
Mögglingen|Spraitbach|Bartholomä|Durlangen|Eschach|Göggingen|Heuchlingen|Iggingen|Leinzell|Ruppertshofen|\
Schechingen|Schorndorf|Remshalden|Rudersberg|Welzheim|Winterbach|Plüderhausen|Berglen|Baltmannsweiler|\
Kaisersbach|Lichtenwald|Esslingen am Neckar|Ostfildern|Neuhausen auf den Fildern|Denkendorf|Aichwald|\
Altbach|Deizisau|Heilbronn|Neckarsulm|Bad Friedrichshall|Obersulm|Weinsberg|Schwaigern|Neuenstadt am Kocher|\
Untergruppenbach|Bad Wimpfen|Leingarten|Schöntal|Möckmühl|Flein|Nordheim|Oedheim|Abstatt|Erlenbach|Krautheim|\
Hardthausen am Kocher|Langenbrettach|Löwenstein|Eberstadt|Ellhofen|Jagsthausen|Lehrensteinsfeld|Massenbachhausen|\
Offenau|Roigheim|Untereisesheim|Widdern|Bietigheim-Bissingen|Brackenheim|Sachsenheim|Lauffen am Neckar|\
Besigheim|Bönnigheim|Ilsfeld|Güglingen|Kirchheim am Neckar|Löchgau|Sersheim|Zaberfeld|Gemmrigheim|Ingersheim|\
Neckarwestheim|Pleidelsheim|Talheim|Cleebronn|Erligheim|Freudental|Hessigheim|Mundelsheim|Pfaffenhofen|\
Walheim|Gaildorf|Gschwend|Oberrot|Obersontheim|Bühlertann|Bühlerzell|Fichtenberg|Sulzbach-Laufen|Schwäbisch Hall|\
Ilshofen|Mainhardt|Vellberg|Braunsbach|Michelbach an der Bilz|Michelfeld|Untermünkheim|Wolpertshausen|\
Crailsheim|Blaufelden|Schrozberg|Fichtenau|Gerabronn|Rot am See|Frankenhardt|Satteldorf|Kirchberg an der Jagst|\
Kreßberg|Langenburg|Stimpfach|Öhringen|Bretzfeld|Pfedelbach|Kupferzell|Zweiflingen|Künzelsau|Forchtenberg|\
Mulfingen|Niedernhall|Dörzbach|Weißbach|Osterburken|Buchen (Odenwald)|Walldürn|Hardheim|Adelsheim|Seckach|\
Ahorn|Höpfingen|Ravenstein|Mosbach|Gundelsheim|Elztal|Limbach|Billigheim|Obrigheim|Schefflenz|Haßmersheim|\
Aglasterhausen|Neudenau|Binau|Fahrenbach|Neckarzimmern|Schwarzach|Sinsheim|Bad Rappenau|Meckesheim|Kirchardt|\
Waibstadt|Angelbachtal|Helmstadt-Bargen|Neckarbischofsheim|Epfenbach|Eschelbronn|Hüffenhardt|Ittlingen|\
Lobbach|Neidenstein|Reichartshausen|Siegelsbach|Spechbach|Zuzenhausen|Bretten|Eppingen|Oberderdingen|\
Walzbachtal|Gemmingen|Gondelsheim|Sulzfeld|Kürnbach|Zaisenhausen|Pforzheim|Remchingen|Königsbach-Stein|\
Keltern|Niefern-Öschelbronn|Ispringen|Tiefenbronn|Kämpfelbach|Eisingen|Neuhausen|Neulingen|Ölbronn-Dürrn|\
Kieselbronn|Neuenbürg|Bad Wildbad|Engelsbrand|Straubenhardt|Dobel|Enzklösterle|Höfen an der Enz|Calw|\
Bad Liebenzell|Althengstett|Bad Teinach-Zavelstein|Neubulach|Neuweiler|Gechingen|Deckenpfronn|Oberreichenbach|\
Ostelsheim|Simmozheim|Unterreichenbach|Mühlacker|Maulbronn|Knittlingen|Ötisheim|Wiernsheim|Sternenfels|\
Wurmberg|Karlsruhe|Ettlingen|Rheinstetten|Stutensee|Karlsbad|Pfinztal|Bad Herrenalb|Waldbronn|Eggenstein-Leopoldshafen|\
Linkenheim-Hochstetten|Weingarten (Baden)|Marxzell|Rastatt|Durmersheim|Kuppenheim|Muggensturm|Bietigheim|\
Ötigheim|Iffezheim|Au am Rhein|Bischweier|Elchesheim-Illingen|Steinmauern|Baden-Baden|Sinzheim|Hügelsheim|\
Gaggenau|Gernsbach|Forbach|Loffenau|Weisenbach|Bruchsal|Philippsburg|Bad Schönborn|Graben-Neudorf|Östringen|\
Karlsdorf-Neuthard|Forst|Ubstadt-Weiher|Kraichtal|Dettenheim|Hambrücken|Kronau|Germersheim|Wörth am Rhein|\
Jockgrim|Bellheim|Rülzheim|Rheinzabern|Hagenbach|Berg (Pfalz)|Hatzenbühl|Hördt|Kuhardt|Leimersheim|Neuburg am Rhein|\
Neupotz|Scheibenhardt|Landau in der Pfalz|Billigheim-Ingenheim|Siebeldingen|Rhodt unter Rietburg|Hauenstein|\
Wilgartswiesen|Annweiler am Trifels|Albersweiler|Herxheim bei Landau/Pfalz|Insheim|Kandel|Steinweiler|\
Offenbach an der Queich|Hochstadt (Pfalz)|Bad Bergzabern|Klingenmünster|Bruchweiler-Bärenbach|Offenburg|\
Kehl|Oberkirch|Wolfach|Haslach im Kinzigtal|Gengenbach|Oppenau|Willstätt|Zell am Harmersbach|Bad Peterstal-Griesbach|\
Neuried|Schutterwald|Hohberg|Hausach|Schiltach|Appenweier|Durbach|Schenkenzell|Bad Rippoldsau-Schapbach|\
Biberach|Oberharmersbach|Nordrach|Steinach|Berghaupten|Gutach (Schwarzwaldbahn)|Lautenbach|Mühlenbach|\
Ohlsbach|Bühl|Bühlertal|Ottersweier|Rheinmünster|Achern|Rheinau|Renchen|Kappelrodeck|Sasbach|Ottenhöfen im Schwarzwald|\
Lauf|Sasbachwalden|Seebach|Lahr/Schwarzwald|Friesenheim|Ettenheim|Seelbach|Schwanau|Kappel-Grafenhausen|\
Kippenheim|Mahlberg|Meißenheim|Ringsheim|Rust|Schuttertal|Villingen-Schwenningen|Bad Dürrheim|Niedereschach|\
Dauchingen|Brigachtal|Mönchweiler|Unterkirnach|Triberg im Schwarzwald|St. Georgen im Schwarzwald|Furtwangen im Schwarzwald|\
Königsfeld im Schwarzwald|Hornberg|Schonach im Schwarzwald|Schönwald im Schwarzwald|Schramberg|Vöhrenbach|\
Gütenbach|Donaueschingen|Blumberg|Hüfingen|Geisingen|Immendingen|Bräunlingen|Singen (Hohentwiel)|Engen|\
Rielasingen-Worblingen|Gottmadingen|Hilzingen|Tengen|Eigeltingen|Steißlingen|Mühlhausen-Ehingen|Gailingen am Hochrhein|\
Büsingen am Hochrhein|Aach|Volkertshausen|Radolfzell am Bodensee|Stockach|Öhningen|Gaienhofen|Moos|Bodman-Ludwigshafen|\
Sipplingen|Hohenfels|Mühlingen|Orsingen-Nenzingen|Konstanz|Allensbach|Reichenau|Tuttlingen|Spaichingen|\
Aldingen|Gosheim|Wehingen|Fridingen an der Donau|Mühlheim an der Donau|Wurmlingen|Emmingen-Liptingen|\
Neuhausen ob Eck|Bärenthal|Balgheim|Böttingen|Bubsheim|Deilingen|Denkingen|Dürbheim|Durchhausen|Egesheim|\
Gunningen|Hausen ob Verena|Irndorf|Königsheim|Kolbingen|Mahlstetten|Renquishausen|Rietheim-Weilheim|Seitingen-Oberflacht|\
Tuningen|Rottweil|Trossingen|Deißlingen|Dunningen|Zimmern ob Rottweil|Dietingen|Bösingen|Eschbronn|Frittlingen|\
Villingendorf|Wellendingen|Oberndorf am Neckar|Lauterbach|Aichhalden|Epfendorf|Fluorn-Winzeln|Hardt|Freiburg im Breisgau|\
Waldkirch|Bad Krozingen|Gundelfingen|Kirchzarten|Breisach am Rhein|Denzlingen|Elzach|Staufen im Breisgau|\
Umkirch|Schallstadt|March|Vogtsburg im Kaiserstuhl|Ehrenkirchen|Ihringen|Münstertal/Schwarzwald|Merzhausen|\
Stegen|Oberried|Buchenbach|Hartheim am Rhein|Gutach im Breisgau|Simonswald|Bötzingen|St. Peter|St. Märgen|\
Reute|Vörstetten|Au|Ballrechten-Dottingen|Bollschweil|Ebringen|Glottertal|Gottenheim|Horben|Merdingen|\
Pfaffenweiler|Sölden|Sulzburg|Winden im Elztal|Wittnau|Emmendingen|Teningen|Herbolzheim|Kenzingen|Endingen am Kaiserstuhl|\
Freiamt|Sexau|Bahlingen am Kaiserstuhl|Eichstetten am Kaiserstuhl|Riegel am Kaiserstuhl|Sasbach am Kaiserstuhl|\
Forchheim|Malterdingen|Rheinhausen|Weisweil|Wyhl am Kaiserstuhl|Müllheim|Neuenburg am Rhein|Kandern|Badenweiler|\
Bad Bellingen|Schliengen|Heitersheim|Auggen|Buggingen|Eschbach|Malsburg-Marzell|Lörrach|Weil am Rhein|\
Steinen|Efringen-Kirchen|Binzen|Eimeldingen|Fischingen|Inzlingen|Rümmingen|Schallbach|Wittlingen|Rheinfelden (Baden)|\
Grenzach-Wyhlen|Schopfheim|Wehr|Zell im Wiesental|Todtnau|Schönau im Schwarzwald|Todtmoos|Häg-Ehrsberg|\
Hasel|Hausen im Wiesental|Maulburg|Kleines Wiesental|Utzenfeld|Wieden|Bad Säckingen|Laufenburg (Baden)|\
Murg|Görwihl|Rickenbach|Herrischried|Schwörstadt|Waldshut-Tiengen|Klettgau|Albbruck|Ühlingen-Birkendorf|\
Stühlingen|Lauchringen|Küssaberg|Wutöschingen|Jestetten|Hohentengen am Hochrhein|Dettighofen|Dogern|Eggingen|\
Lottstetten|Weilheim|Titisee-Neustadt|St. Blasien|Löffingen|Bonndorf im Schwarzwald|Lenzkirch|Hinterzarten|\
Schluchsee|Höchenschwand|Grafenhausen|Feldberg (Schwarzwald)|Eisenbach (Hochschwarzwald)|Bernau im Schwarzwald|\
Breitnau|Dachsberg (Südschwarzwald)|Friedenweiler|Wutach|München|Unterhaching|Taufkirchen|Grünwald|Oberhaching|\
Pullach im Isartal|Sauerlach|Icking|Straßlach-Dingharting|Baierbrunn|Schäftlarn|Germering|Gauting|Olching|\
Planegg|Gräfelfing|Puchheim|Gröbenzell|Gilching|Herrsching am Ammersee|Maisach|Eichenau|Seefeld|Weßling|\
Wörthsee|Alling|Fürstenfeldbruck|Inning am Ammersee|Geltendorf|Moorenweis|Emmering|Adelshofen|Althegnenberg|\
Eching am Ammersee|Egenhofen|Grafrath|Jesenwang|Kottgeisering|Landsberied|Mammendorf|Mittelstetten|Oberschweinbach|\
Schöngeising|Steindorf|Türkenfeld|Starnberg|Tutzing|Berg|Feldafing|Pöcking|Andechs|Bernried am Starnberger See|\
Pentenried|Weilheim in Oberbayern|Penzberg|Peißenberg|Hohenpeißenberg|Huglfing|Antdorf|Böbing|Eberfing|\
Habach|Iffeldorf|Obersöchering|Pähl|Polling|Raisting|Seeshaupt|Sindelsdorf|Wessobrunn|Wielenbach|Wildsteig|\
Murnau a. Staffelsee|Kochel am See|Bad Kohlgrub|Bad Bayersoien|Eglfing|Eschenlohe|Großweil|Ohlstadt|Saulgrub|\
Schlehdorf|Schwaigen|Spatzenhausen|Uffing am Staffelsee|Garmisch-Partenkirchen|Mittenwald|Oberammergau|\
Ettal|Farchant|Grainau|Krün|Oberau|Unterammergau|Wallgau|Wolfratshausen|Geretsried|Münsing|Egling|Eurasburg|\
Königsdorf|Rosenheim|Bad Aibling|Bruckmühl|Kolbermoor|Raubling|Stephanskirchen|Bad Feilnbach|Oberaudorf|\
Riedering|Kiefersfelden|Bad Endorf|Brannenburg|Tuntenhausen|Großkarolinenfeld|Frasdorf|Neubeuern|Obing|\
Samerberg|Amerang|Eggstätt|Flintsbach|Halfing|Höslwang|Nußdorf am Inn|Pittenhart|Prutting|Schechen|Schonstett|\
Söchtenau|Prien am Chiemsee|Grassau|Aschau im Chiemgau|Bernau am Chiemsee|Übersee|Reit im Winkl|Unterwössen|\
Marquartstein|Rimsting|Breitbrunn am Chiemsee|Chiemsee|Gstadt am Chiemsee|Schleching|Traunstein|Traunreut|\
Trostberg|Siegsdorf|Teisendorf|Ruhpolding|Wonneberg|Inzell|Chieming|Tacherting|Palling|Altenmarkt an der Alz|\
Grabenstätt|Seeon-Seebruck|Kienberg|Surberg|Nußdorf|Petting|Taching am See|Vachendorf|Freilassing|Ainring|\
Laufen|Fridolfing|Saaldorf-Surheim|Kirchanschöring|Bad Reichenhall|Piding|Anger|Bayerisch Gmain|Schneizlreuth|\
Berchtesgaden|Bischofswiesen|Ramsau|Marktschellenberg|Wasserburg am Inn|Haag i. OB|Schnaitsee|Edling|\
Gars am Inn|Pfaffing|Rott am Inn|Albaching|Babensham|Eiselfing|Frauenneuharting|Griesstätt|Maitenbeth|\
Ramerberg|Rechtmehring|Soyen|Unterreit|Vogtareuth|Holzkirchen|Feldkirchen-Westerham|Dietramszell|Otterfing|\
Valley|Warngau|Weyarn|Bad Tölz|Lenggries|Waakirchen|Bad Heilbrunn|Benediktbeuern|Bichl|Gaißach|Jachenau|\
Reichersbeuern|Sachsenkam|Tegernsee|Rottach-Egern|Gmund am Tegernsee|Bad Wiessee|Kreuth|Miesbach|Schliersee|\
Fischbachau|Hausham|Bayrischzell|Irschenberg|Landshut|Mainburg|Essenbach|Rottenburg an der Laaber|Ergoldsbach|\
Mallersdorf-Pfaffenberg|Schierling|Au in der Hallertau|Pfeffenhausen|Bruckberg|Laberweinting|Langquaid|\
Neufahrn in Niederbayern|Aiglsbach|Attenhofen|Bayerbach|Elsendorf|Furth|Herrngiersdorf|Hohenthann|Niederaichbach|\
Obersüßbach|Postau|Rudelzhausen|Volkenschwand|Weihmichl|Wörth an der Isar|Dingolfing|Vilsbiburg|Gangkofen|\
Geisenhausen|Velden|Mengkofen|Bodenkirchen|Frontenhausen|Marklkofen|Moosthenning|Adlkofen|Aham|Altfraunhofen|\
Baierbach|Buch am Erlbach|Eching|Gerzen|Gottfrieding|Kröning|Loiching|Neufraunhofen|Niederviehbach|Vilsheim|\
Weng|Wurmsham|Eggenfelden|Massing|Falkenberg|Wurmannsquick|Hebertsfelden|Malgersdorf|Mitterskirchen|Unterdietfurt|\
Pfarrkirchen|Simbach am Inn|Bad Birnbach|Tann|Triftern|Kirchdorf am Inn|Dietersburg|Johanniskirchen|Wittibreut|\
Egglham|Julbach|Postmünster|Dorfen|Taufkirchen (Vils)|Schwindegg|Isen|Sankt Wolfgang|Buchbach|Heldenstein|\
Hohenpolding|Lengdorf|Reichertsheim|Steinkirchen|Mühldorf am Inn|Waldkraiburg|Burghausen|Neumarkt-Sankt Veit|\
Altötting|Burgkirchen an der Alz|Töging a. Inn|Garching an der Alz|Neuötting|Tittmoning|Marktl|Ampfing|\
Winhöring|Aschau am Inn|Egglkofen|Emmerting|Engelsberg|Feichten an der Alz|Geratskirchen|Halsbach|Jettenbach|\
Kastl|Kirchweidach|Kraiburg am Inn|Oberbergkirchen|Oberneukirchen|Perach|Pleiskirchen|Reischach|Teising|\
Tüßling|Unterneukirchen|Ingolstadt|Eichstätt|Manching|Gaimersheim|Reichertshofen|Vohburg an der Donau|\
Kösching|Großmehring|Lenting|Pförring|Baar-Ebenhausen|Kipfenberg|Adelschlag|Böhmfeld|Buxheim|Egweil|Eitensheim|\
Ernsgaden|Hepberg|Hitzhofen|Karlskron|Kinding|Münchsmünster|Nassenfels|Oberdolling|Pollenfeld|Schernfeld|\
Stammham|Titting|Walting|Wettstetten|Dachau|Markt Indersdorf|Bergkirchen|Odelzhausen|Petershausen|Hebertshausen|\
Röhrmoos|Schwabhausen|Altomünster|Erdweg|Sulzemoos|Vierkirchen|Weichs|Pfaffenhofen a.d. Ilm|Wolnzach|\
Geisenfeld|Reichertshausen|Rohrbach|Scheyern|Schweitenkirchen|Gerolsbach|Ilmmünster|Jetzendorf|Paunzhausen|\
Pörnbach|Freising|Moosburg a.d. Isar|Neufahrn bei Freising|Allershausen|Attenkirchen|Hallbergmoos|Kranzberg|\
Nandlstadt|Zolling|Gammelsdorf|Haag a.d. Amper|Hohenkammer|Hörgertshausen|Kirchdorf an der Amper|Langenbach|\
Marzling|Mauern|Erding|Oberding|Fraunberg|Moosinning|Wörth|Berglern|Eitting|Finsing|Langenpreising|Neuching|\
Walpertskirchen|Ottobrunn|Haar|Kirchheim bei München|Ebersberg|Grafing b. München|Markt Schwaben|Neubiberg|\
Poing|Vaterstetten|Baldham|Zorneding|Aschheim|Kirchseeon|Aßling|Feldkirchen|Glonn|Grasbrunn|Höhenkirchen-Siegertsbrunn|\
Putzbrunn|Steinhöring|Anzing|Brunnthal|Pliening|Aying|Buch am Buchrain|Egmating|Forstern|Forstinning|\
Hohenbrunn|Hohenlinden|Moosach|Oberpframmern|Pastetten|Unterschleißheim|Ismaning|Garching bei München|\
Karlsfeld|Oberschleißheim|Unterföhring|Fahrenzhausen|Haimhausen|Augsburg|Friedberg|Königsbrunn|Neusäß|\
Gersthofen|Krumbach (Schwaben)|Stadtbergen|Bobingen|Meitingen|Mering|Diedorf|Dinkelscherben|Kissing|Zusmarshausen|\
Affing|Aindling|Altenmünster|Dasing|Gablingen|Gessertshausen|Langweid am Lech|Welden|Thannhausen|Ziemetshausen|\
Neuburg an der Kammel|Adelsried|Aichen|Aletshausen|Aystetten|Balzhausen|Biberbach|Bonstetten|Breitenthal|\
Deisenhausen|Ebershausen|Egling an der Paar|Emersacker|Horgau|Kettershausen|Kutzenhausen|Laugna|Merching|\
Münsterhausen|Oberottmarshausen|Rehling|Ried|Schmiechen|Ursberg|Ustersbach|Wehringen|Schrobenhausen|Aichach|\
Pöttmes|Kühbach|Hohenwart|Adelzhausen|Aresing|Berg im Gau|Brunnen|Gachenbach|Hilgertshausen-Tandern|Hollenbach|\
Inchenhofen|Langenmosen|Obergriesbach|Petersdorf|Schiltberg|Sielenbach|Waidhofen|Donauwörth|Neuburg an der Donau|\
Wertingen|Rain|Rennertshofen|Buttenwiesen|Wemding|Monheim|Harburg (Schwaben)|Bissingen|Tapfheim|Asbach-Bäumenheim|\
Burgheim|Karlshuld|Königsmoos|Thierhaupten|Baar (Schwaben)|Buchdorf|Ehekirchen|Ehingen|Ellgau|Fünfstetten|\
Genderkingen|Holzheim|Huisheim|Kaisheim|Marxheim|Mertingen|Niederschönenfeld|Nordendorf|Oberndorf am Lech|\
Otting|Rohrenfels|Rögling|Tagmersheim|Weichering|Westendorf|Wolferstadt|Nördlingen|Oettingen in Bayern|\
Alerheim|Amerdingen|Auhausen|Deiningen|Ederheim|Ehingen am Ries|Fremdingen|Hainsfarth|Hohenaltheim|Maihingen|\
Marktoffingen|Megesheim|Mönchsdeggingen|Möttingen|Munningen|Reimlingen|Wallerstein|Wechingen|Buchloe|\
Bad Wörishofen|Schwabmünchen|Untermeitingen|Türkheim|Großaitingen|Fischach|Langerringen|Amberg|Hiltenfingen|\
Hurlach|Igling|Jengen|Lamerdingen|Langenneufnach|Markt Wald|Mickhausen|Mittelneufnach|Oberostendorf|Rammingen|\
Scherstetten|Tussenhausen|Waal|Walkertshofen|Wiedergeltingen|Landsberg am Lech|Dießen am Ammersee|Kaufering|\
Utting am Ammersee|Denklingen|Eresing|Finning|Fuchstal|Greifenberg|Hofstetten|Penzing|Prittriching|Pürgen|\
Reichling|Rott|Scheuring|Schondorf am Ammersee|Schwifting|Thaining|Unterdießen|Vilgertshofen|Weil|Windach|\
Schongau|Peiting|Apfeldorf|Bernbeuren|Burggen|Hohenfurch|Ingenried|Kinsau|Lechbruck am See|Prem|Schwabbruck|\
Schwabsoien|Steingaden|Kempten (Allgäu)|Waltenhofen|Altusried|Pfronten|Dietmannsried|Oy-Mittelberg|Durach|\
Buchenberg|Sulzberg|Weitnau|Nesselwang|Wiggensbach|Betzigau|Haldenwang|Lauben|Rückholz|Untrasried|Wertach|\
Wildpoldsried|Immenstadt im Allgäu|Sonthofen|Oberstaufen|Fischen i. Allgäu|Bad Hindelang|Blaichach|Burgberg im Allgäu|\
Missen-Wilhams|Rettenberg|Oberstdorf|Kaufbeuren|Marktoberdorf|Füssen|Obergünzburg|Seeg|Biessenhofen|Halblech|\
Schwangau|Unterthingau|Aitrang|Baisweil|Bidingen|Eggenthal|Friesenried|Germaringen|Görisried|Hopferau|\
Irsee|Kaltental|Lengenwang|Mauerstetten|Pforzen|Rieden|Rieden am Forggensee|Ronsberg|Roßhaupten|Ruderatshofen|\
Stötten a. Auerberg|Stöttwang|Memmingen|Mindelheim|Ottobeuren|Bad Grönenbach|Markt Rettenbach|Benningen|\
Böhen|Boos|Breitenbrunn|Dirlewang|Egg an der Günz|Eppishausen|Erkheim|Fellheim|Hawangen|Heimertingen|\
Holzgünz|Kammlach|Kirchhaslach|Kirchheim in Schwaben|Kronburg|Lachen|Lautrach|Legau|Memmingerberg|Niederrieden|\
Oberrieden|Oberschönegg|Pfaffenhausen|Pleß|Salgen|Sontheim|Stetten|Trunkelsberg|Ungerhausen|Unteregg|\
Winterrieden|Wolfertschwenden|Woringen|Friedrichshafen|Tettnang|Meckenbeuren|Kressbronn am Bodensee|Langenargen|\
Immenstaad am Bodensee|Oberteuringen|Eriskirch|Neukirch|Lindau (Bodensee)|Sigmarszell|Wasserburg (Bodensee)|\
Hergatz|Achberg|Nonnenhorn|Lindenberg im Allgäu|Stiefenhofen|Weiler-Simmerberg|Scheidegg|Heimenkirch|\
Oberreute|Ravensburg|Wangen im Allgäu|Weingarten|Baienfurt|Argenbühl|Horgenzell|Vogt|Wilhelmsdorf|Fronreute|\
Amtzell|Schlier|Wolpertswende|Bodnegg|Grünkraut|Waldburg|Leutkirch im Allgäu|Isny im Allgäu|Aichstetten|\
Aitrach|Aulendorf|Bad Waldsee|Bad Saulgau|Kißlegg|Ostrach|Altshausen|Wolfegg|Hohentengen|Bergatreute|\
Ebenweiler|Ebersbach-Musbach|Fleischwangen|Hoßkirch|Königseggwald|Riedhausen|Unterwaldhausen|Biberach an der Riß|\
Bad Wurzach|Ochsenhausen|Bad Buchau|Bad Schussenried|Rot an der Rot|Schemmerhofen|Eberhardzell|Maselheim|\
Mittelbiberach|Ummendorf|Warthausen|Attenweiler|Berkheim|Dettingen an der Iller|Erolzheim|Ingoldingen|\
Kirchdorf an der Iller|Tannheim|Laupheim|Schwendi|Achstetten|Balzheim|Burgrieden|Gutenzell-Hürbel|Kirchberg an der Iller|\
Mietingen|Wain|Riedlingen|Mengen|Langenenslingen|Herbertingen|Ertingen|Uttenweiler|Dürmentingen|Unlingen|\
Zwiefalten|Meßkirch|Pfullendorf|Beuron|Heiligenberg|Herdwangen-Schönach|Illmensee|Leibertingen|Wald|Überlingen|\
Markdorf|Salem|Uhldingen-Mühlhofen|Deggenhausertal|Owingen|Bermatingen|Frickingen|Meersburg|Daisendorf|\
Ulm|Langenau|Blaustein|Blaubeuren|Laichingen|Dornstadt|Dietenheim|Niederstotzingen|Illerkirchberg|Lonsee|\
Altheim (Alb)|Asselfingen|Ballendorf|Beimerstetten|Berghülen|Bernstadt|Breitingen|Hüttisheim|Illerrieden|\
Merklingen|Neenstetten|Nellingen|Schnürpflingen|Staig|Weidenstetten|Westerstetten|Neu-Ulm|Illertissen|\
Weißenhorn|Elchingen|Nersingen|Pfaffenhofen an der Roth|Bellenberg|Buch|Kellmünz|Oberroth|Osterberg|Roggenburg|\
Unterroth|Günzburg|Burgau|Ichenhausen|Leipheim|Jettingen-Scheppach|Aislingen|Bibertal|Bubesheim|Burtenbach|\
Dürrlauingen|Ellzee|Glött|Gundremmingen|Kammeltal|Kötz|Landensberg|Offingen|Rettenbach|Röfingen|Dillingen an der Donau|\
Lauingen (Donau)|Höchstädt an der Donau|Gundelfingen an der Donau|Wittislingen|Syrgenstein|Bachhagel|\
Bächingen an der Brenz|Blindheim|Finningen|Haunsheim|Lutzingen|Medlingen|Ziertheim|Zöschingen|Heidenheim an der Brenz|\
Giengen an der Brenz|Herbrechtingen|Gerstetten|Königsbronn|Steinheim am Albuch|Böhmenkirch|Dischingen|\
Nattheim|Sontheim an der Brenz|Hermaringen|Ehingen (Donau)|Munderkingen|Schelklingen|Allmendingen|Altheim|\
Emerkingen|Griesingen|Oberdischingen|Obermarchtal|Oberstadion|Öpfingen|Rottenacker|Untermarchtal|Unterstadion|\
Nürnberg|Zirndorf|Oberasbach|Wendelstein|Feucht|Eckental|Stein|Röthenbach an der Pegnitz|Cadolzburg|Burgthann|\
Heroldsberg|Schwaig|Roßtal|Langenzenn|Allersberg|Veitsbronn|Schwarzenbruck|Schwanstetten|Dietenhofen|\
Pyrbaum|Rückersdorf|Winkelhaid|Großhabersdorf|Ammerndorf|Neuhof an der Zenn|Puschendorf|Trautskirchen|\
Erlangen|Herzogenaurach|Neunkirchen a. Brand|Uttenreuth|Baiersdorf|Weisendorf|Aurachtal|Bubenreuth|Effeltrich|\
Großenseebach|Heßdorf|Langensendelbach|Möhrendorf|Poxdorf|Schwabach|Hilpoltstein|Georgensgmünd|Greding|\
Spalt|Thalmässing|Heideck|Abenberg|Büchenbach|Röttenbach|Rohr|Lauf an der Pegnitz|Hersbruck|Schnaittach|\
Pommelsbrunn|Leinburg|Happurg|Neunkirchen am Sand|Alfeld|Offenhausen|Henfenfeld|Kirchensittenbach|Ottensoos|\
Reichenschwand|Simmelsdorf|Vorra|Weigendorf|Pegnitz|Auerbach in der Oberpfalz|Pottenstein|Kirchenthumbach|\
Betzenstein|Neuhaus an der Pegnitz|Obertrubach|Plech|Schnabelwaid|Höchstadt an der Aisch|Ebermannstadt|\
Gräfenberg|Adelsdorf|Gößweinstein|Eggolsheim|Heiligenstadt|Hemhofen|Heroldsbach|Igensdorf|Waischenfeld|\
Wiesenttal|Aufseß|Egloffstein|Gremsdorf|Hallerndorf|Hiltpoltstein|Kirchehrenbach|Kunreuth|Pinzberg|Pretzfeld|\
Unterleinleiter|Weilersbach|Weißenohe|Wiesenthau|Neustadt an der Aisch|Bad Windsheim|Scheinfeld|Emskirchen|\
Wilhermsdorf|Diespeck|Markt Erlbach|Baudenbach|Dachsbach|Dietersheim|Ergersheim|Gerhardshofen|Gutenstetten|\
Hagenbüchach|Illesheim|Ipsheim|Langenfeld|Lonnerstadt|Markt Bibart|Markt Nordheim|Markt Taschendorf|Münchsteinach|\
Oberscheinfeld|Sugenheim|Uehlfeld|Vestenbergsgreuth|Ansbach|Rothenburg ob der Tauber|Dinkelsbühl|Feuchtwangen|\
Heilsbronn|Neuendettelsau|Herrieden|Windsbach|Leutershausen|Petersaurach|Schillingsfürst|Aurach|Buch am Wald|\
Burgbernheim|Burgoberbach|Burk|Colmberg|Dentlein am Forst|Dombühl|Dürrwangen|Flachslanden|Gallmersgarten|\
Gebsattel|Geslau|Insingen|Lehrberg|Marktbergel|Mönchsroth|Neusitz|Oberdachstetten|Obernzenn|Ohrenbach|\
Rügland|Sachsen|Schnelldorf|Steinsfeld|Weihenzell|Wieseth|Wilburgstetten|Windelsbach|Wörnitz|Wolframs-Eschenbach|\
Gunzenhausen|Wassertrüdingen|Heidenheim|Absberg|Arberg|Dittenheim|Gerolfingen|Gnotzheim|Haundorf|Langfurth|\
Merkendorf|Mitteleschenbach|Muhr am See|Ornbau|Pfofeld|Röckingen|Theilenhofen|Unterschwaningen|Weiltingen|\
Weidenbach|Westheim|Wittelshofen|Treuchtlingen|Weißenburg in Bayern|Pleinfeld|Pappenheim|Nennslingen|\
Ellingen|Alesheim|Dollnstein|Ettenstatt|Höttingen|Langenaltheim|Markt Berolzheim|Meinheim|Mörnsheim|Polsingen|\
Solnhofen|Wellheim|Sulzbach-Rosenberg|Hirschau|Kümmersbruck|Vilseck|Schnaittenbach|Hahnbach|Neukirchen bei Sulzbach-Rosenberg|\
Ammerthal|Birgland|Ebermannsdorf|Edelsfeld|Etzelwang|Fensterbach|Freihung|Gebenbach|Hirschbach|Hohenburg|\
Illschwang|Königstein|Lauterhofen|Poppenricht|Schmidmühlen|Ursensollen|Neumarkt i.d. OPf.|Parsberg|Berching|\
Beilngries|Freystadt|Dietfurt an der Altmühl|Berg bei Neumarkt in der Oberpfalz|Postbauer-Heng|Velburg|\
Seubersdorf in der Oberpfalz|Berngau|Deining|Pilsach|Sengenthal|Schwandorf|Neunburg vorm Wald|Bruck in der Oberpfalz|\
Bodenwöhr|Wackersdorf|Rötz|Neukirchen-Balbini|Schwarzhofen|Nabburg|Schwarzenfeld|Oberviechtach|Wernberg-Köblitz|\
Pfreimd|Schönsee|Altendorf|Dieterskirchen|Guteneck|Niedermurach|Schmidgaden|Schwarzach bei Nabburg|Stadlern|\
Stulln|Teunz|Thanstein|Trausnitz|Weiding|Winklarn|Weiden i.d. OPf.|Vohenstrauß|Grafenwöhr|Neustadt an der Waldnaab|\
Altenstadt a.d. Waldnaab|Windischeschenbach|Eschenbach i.d. OPf.|Erbendorf|Floß|Pressath|Eslarn|Etzenricht|\
Flossenbürg|Georgenberg|Irchenrieth|Kaltenbrunn|Krummennaab|Leuchtenberg|Luhe-Wildenau|Mantel|Moosbach|\
Parkstein|Pirk|Pleystein|Püchersreuth|Reuth bei Erbendorf|Schirmitz|Schwarzenbach|Störnstein|Tännesberg|\
Trabitz|Waidhaus|Waldthurn|Weiherhammer|Regensburg|Neutraubling|Bad Abbach|Pentling|Obertraubling|Wörth an der Donau|\
Alteglofsheim|Aufhausen|Bach an der Donau|Barbing|Donaustauf|Hagelstadt|Köfering|Mintraching|Mötzing|\
Pfakofen|Pfatter|Sünching|Tegernheim|Thalmassing|Wiesent|Regenstauf|Burglengenfeld|Lappersdorf|Maxhütte-Haidhof|\
Nittenau|Nittendorf|Hemau|Teublitz|Sinzing|Laaber|Falkenstein|Bernhardswald|Wenzenbach|Beratzhausen|Altenthann|\
Brennberg|Deuerling|Duggendorf|Kallmünz|Michelsneukirchen|Pettendorf|Pielenhofen|Reichenbach|Walderbach|\
Wolfsegg|Zeitlarn|Zell|Kelheim|Abensberg|Neustadt an der Donau|Altmannstein|Riedenburg|Saal an der Donau|\
Essing|Ihrlerstein|Mindelstetten|Painten|Rohr in Niederbayern|Siegenburg|Teugn|Train|Wildenberg|Cham|\
Roding|Furth im Wald|Bad Kötzting|Waldmünchen|Neukirchen beim Heiligen Blut|Traitsching|Eschlkam|Lam|\
Chamerau|Miltach|Lohberg|Arnbruck|Arnschwang|Arrach|Blaibach|Gleißenberg|Grafenwiesen|Hohenwarth|Pemfling|\
Pösing|Runding|Schönthal|Stamsried|Treffelstein|Waffenbrunn|Willmering|Zandt|Passau|Hauzenberg|Pocking|\
Waldkirchen|Bad Füssing|Freyung|Fürstenzell|Bad Griesbach im Rottal|Neureichenau|Rotthalmünster|Ruhstorf an der Rott|\
Tittling|Untergriesbach|Wegscheid|Hutthurm|Jandelsbrunn|Salzweg|Büchlberg|Neuburg am Inn|Obernzell|Röhrnbach|\
Thyrnau|Breitenberg|Ering|Fürsteneck|Grainet|Haidmühle|Hinterschmiding|Kirchham|Kößlarn|Mauth|Neuhaus am Inn|\
Neukirchen vorm Wald|Perlesreut|Philippsreut|Ringelai|Ruderting|Saldenburg|Sonnen|Stubenberg|Tettenweis|\
Thurmansbang|Regen|Zwiesel|Viechtach|Zachenberg|Teisnach|Bodenmais|Achslach|Bayerisch Eisenstein|Bischofsmais|\
Böbrach|Drachselsried|Frauenau|Kirchberg im Wald|Kirchdorf im Wald|Kollnburg|Langdorf|Patersdorf|Prackenbach|\
Rinchnach|Straubing|Bogen|Aiterhofen|Geiselhöring|Hunderdorf|Leiblfing|Straßkirchen|Wiesenfelden|Aholfing|\
Ascha|Atting|Falkenfels|Haselbach|Kirchroth|Konzell|Loitzendorf|Mitterfels|Oberschneiding|Parkstetten|\
Perasdorf|Perkam|Rattenberg|Rattiszell|Stallwang|Sankt Englmar|Landau an der Isar|Reisbach|Arnstorf|Eichendorf|\
Pilsting|Simbach|Mamming|Plattling|Deggendorf|Vilshofen an der Donau|Osterhofen|Hengersberg|Ortenburg|\
Aldersbach|Bernried|Schöllnach|Spiegelau|Wallersdorf|Metten|Aholming|Aicha vorm Wald|Außernzell|Buchhofen|\
Eging am See|Eppenschlag|Fürstenstein|Grafling|Grattersdorf|Haarbach|Hofkirchen|Hohenau|Iggensbach|Innernzell|\
Künzing|Lalling|Mariaposching|Neuschönau|Niederalteich|Niederwinkling|Offenberg|Oberpöring|Otzing|Sankt Oswald-Riedlhütte|\
Stephansposching|Schaufling|Schöfweg|Wallerfing|Windorf|Winzer|Zenting|Selb|Rehau|Naila|Schwarzenbach a.d. Saale|\
Schwarzenbach am Wald|Bad Steben|Oberkotzau|Selbitz|Kirchenlamitz|Weißenstadt|Marktleuthen|Konradsreuth|\
Geroldsgrün|Döhlau|Feilitzsch|Gattendorf|Höchstädt im Fichtelgebirge|Issigau|Köditz|Leupoldsgrün|Lichtenberg|\
Regnitzlosau|Röslau|Schauenstein|Thierstein|Münchberg|Helmbrechts|Sparneck|Stammbach|Weißdorf|Zell im Fichtelgebirge|\
Kulmbach|Mainleus|Neuenmarkt|Stadtsteinach|Thurnau|Marktleugast|Presseck|Grafengehaig|Guttenberg|Kasendorf|\
Ködnitz|Kupferberg|Ludwigschorgast|Rugendorf|Trebgast|Untersteinach|Bayreuth|Bad Berneck im Fichtelgebirge|\
Bindlach|Weidenberg|Speichersdorf|Creußen|Kemnath|Gefrees|Warmensteinach|Eckersdorf|Mistelgau|Ahorntal|\
Bischofsgrün|Gesees|Goldkronach|Harsdorf|Heinersreuth|Himmelkron|Hummeltal|Immenreuth|Kulmain|Marktschorgast|\
Mistelbach|Neudrossenfeld|Neustadt am Kulm|Plankenfels|Seybothenreuth|Vorbach|Marktredwitz|Wunsiedel|\
Tirschenreuth|Waldsassen|Arzberg|Mitterteich|Bärnau|Wiesau|Waldershof|Bad Alexandersbad|Brand|Ebnath|\
Fichtelberg|Friedenfels|Fuchsmühl|Hohenberg an der Eger|Konnersreuth|Mehlmeisel|Mähring|Nagel|Bad Neualbenreuth|\
Neusorg|Pechbrunn|Plößberg|Pullenreuth|Schirnding|Thiersheim|Tröstau|Bamberg|Hallstadt|Ebern|Scheßlitz|\
Hirschaid|Memmelsdorf|Bischberg|Litzendorf|Maroldsweisach|Strullendorf|Schlüsselfeld|Stegaurach|Burgebrach|\
Hollfeld|Seßlach|Baunach|Breitengüßbach|Breitbrunn|Burghaslach|Burgwindheim|Buttenheim|Ebrach|Frensdorf|\
Geiselwind|Gerach|Kemmern|Kirchlauter|Königsfeld|Lauter|Lisberg|Oberhaid|Pettstadt|Pfarrweisach|Pommersfelden|\
Rattelsdorf|Rauhenebrach|Reckendorf|Rentweinsdorf|Stadelhofen|Stettfeld|Untermerzbach|Viereth-Trunstadt|\
Wachenroth|Wattendorf|Wonsees|Zapfendorf|Burgkunstadt|Bad Staffelstein|Ebersdorf|Sonnefeld|Michelau in Oberfranken|\
Ebensfeld|Untersiemau|Redwitz a.d. Rodach|Weismain|Altenkunstadt|Mitwitz|Großheirath|Grub am Forst|Hochstadt am Main|\
Itzgrund|Marktzeuln|Schneckenlohe|Weidhausen bei Coburg|Kronach|Küps|Pressig|Ludwigsstadt|Stockheim|Wallenfels|\
Steinwiesen|Wilhelmsthal|Tettau|Teuschnitz|Steinbach am Wald|Marktrodach|Nordhalben|Tschirn|Weißenbrunn|\
Coburg|Neustadt bei Coburg|Rödental|Bad Rodach|Weitramsdorf|Meeder|Lautertal|Dörfles-Esbach|Niederfüllbach|\
Sonneberg|Föritztal|Frankenblick|Würzburg|Ochsenfurt|Höchberg|Veitshöchheim|Uffenheim|Gerbrunn|Rimpar|\
Zellingen|Rottendorf|Estenfeld|Giebelstadt|Reichenberg|Randersacker|Altertheim|Aub|Bergtheim|Bieberehren|\
Bütthard|Eibelstadt|Eisenheim|Erlabrunn|Frickenhausen am Main|Gaukönigshofen|Sonderhofen|Geroldshausen|\
Ippesheim|Greußenheim|Güntersleben|Hausen bei Würzburg|Helmstadt|Hettstadt|Himmelstadt|Kist|Kleinrinderfeld|\
Kürnach|Leinach|Margetshöchheim|Neubrunn|Prosselsheim|Retzstadt|Riedenheim|Röttingen|Sommerhausen|Theilheim|\
Thüngen|Thüngersheim|Uettingen|Unterpleichfeld|Waldbüttelbrunn|Zell am Main|Kitzingen|Albertshofen|Volkach|\
Sommerach|Dettelbach|Marktbreit|Marktsteft|Iphofen|Rödelsee|Mainbernheim|Wiesentheid|Kleinlangheim|Prichsenstadt|\
Schwarzach am Main|Schweinfurt|Haßfurt|Werneck|Gerolzhofen|Schonungen|Dittelbrunn|Hofheim in Unterfranken|\
Niederwerrn|Gochsheim|Zeil am Main|Knetzgau|Eltmann|Königsberg in Bayern|Stadtlauringen|Poppenhausen|\
Aidhausen|Bergrheinfeld|Bundorf|Burgpreppach|Dingolshausen|Donnersdorf|Ebelsbach|Euerbach|Gädheim|Geldersheim|\
Grafenrheinfeld|Grettstadt|Kolitzheim|Lülsfeld|Michelau im Steigerwald|Oberaurach|Oberschwarzach|Rannungen|\
Riedbach|Röthlein|Sand am Main|Schwanfeld|Schwebheim|Sennfeld|Sulzdorf an der Lederhecke|Sulzheim|Theres|\
Üchtelhausen|Waigolshausen|Wasserlosen|Wipfeld|Wonfurt|Bad Neustadt a.d. Saale|Hohenroth|Bad Königshofen im Grabfeld|\
Mellrichstadt|Oberstreu|Ostheim v.d. Rhön|Nordheim v.d. Rhön|Fladungen|Bischofsheim an der Rhön|Bastheim|\
Oberelsbach|Sandberg|Schönau an der Brend|Bad Kissingen|Münnerstadt|Burkardroth|Bad Bocklet|Maßbach|Oerlenbach|\
Euerdorf|Nüdlingen|Oberthulba|Burglauer|Elfershausen|Fuchsstadt|Ramsthal|Gemünden am Main|Karlstadt|Hammelburg|\
Bad Brückenau|Wildflecken|Aura im Sinngrund|Burgsinn|Eußenheim|Fellen|Geroda|Gössenheim|Gräfendorf|Karsbach|\
Mittelsinn|Motten|Neuendorf|Oberleichtersbach|Obersinn|Riedenberg|Rieneck|Schondra|Wartmannsroth|Zeitlofs|\
Lohr am Main|Marktheidenfeld|Frammersbach|Bischbrunn|Erlenbach bei Marktheidenfeld|Esselbach|Hafenlohr|\
Karbach|Neustadt am Main|Partenstein|Rechtenbach|Roden|Rothenfels|Schollbrunn|Triefenstein|Urspringen|\
Wiesthal|Wertheim|Kreuzwertheim|Külsheim|Altenbuch|Collenberg|Dorfprozelten|Faulbach|Hasloch|Stadtprozelten|\
Lauda-Königshofen|Tauberbischofsheim|Boxberg|Grünsfeld|Großrinderfeld|Königheim|Werbach|Wittighausen|\
Assamstadt|Bad Mergentheim|Weikersheim|Creglingen|Niederstetten|Igersheim|Suhl|Zella-Mehlis|Schwarza|\
Schleusingen|Benshausen|Oberhof|Schmalkalden|Steinbach-Hallenberg|Schwallungen|Floh-Seligenthal|Brotterode-Trusetal|\
Breitungen/Werra|Meiningen|Römhild|Grabfeld|Wasungen|Rippershausen|Hildburghausen|Themar|Heldburg|Masserberg|\
Schleusegrund|Veilsdorf|Eisfeld|Sachsenbrunn|Ilmenau|Großbreitenbach|Gehren|Elgersburg|Neuhaus am Rennweg|\
Schmiedefeld|Gräfenthal|Schwarzatal|Katzhütte|Erfurt|Dachwig|Klettbach|Elxleben|Nesse-Apfelstädt|Großrudestedt|\
Udestedt|Arnstadt|Stadtilm|Geratal|Amt Wachsenburg|Plaue|Weimar|Grammetal|Bad Berka|Am Ettersberg|Magdala|\
Blankenhain|Kranichfeld|Apolda|Bad Sulza|Sömmerda|Kölleda|Buttstädt|Weißensee|Straußfurt|Rastenberg|Kindelbrück|\
Sondershausen|Kyffhäuserland|Ebeleben|Greußen|Nordhausen|Bleicherode|Ellrich|Sollstedt|Harztor|Heringen/Helme|\
Eisenach|Krauthausen|Hörselberg-Hainich|Berka v. d. Hainich|Treffurt|Amt Creuzburg|Gerstungen|Werra-Suhl-Tal|\
Ruhla|Wutha-Farnroda|Gotha|Nessetal|Waltershausen|Ohrdruf|Georgenthal|Bad Tabarz|Friedrichroda|Tambach-Dietharz|\
Bad Langensalza|Herbsleben|Tonna|Mühlhausen/Thüringen|Anrode|Vogtei|Südeichsfeld|Unstrut-Hainich|Nottertal-Heilinger Höhen|\
Menteroda|Körner`,
  e: `rt,3xt,126,0;1p,0,0,0;5,0,-1,0;2,-1,1,0;s,3,0,0;2,1,7,0;9,8,-3,0;1,-4,-3,0;i,-4,-3,0;2,2,2,0;a,-2,-4,0;\
h,-3,-8,0;1,2,5,0;2,-2,3,0;a,-1,-3,0;i,-1,2,0;2,2,6,0;s,0,0,0;2,-3,2,0;i,-1,3,0;2,0,1,0;i,0,0,0;2,4,-6,0;\
i,-1,4,0;2,0,-1,0;s,1,-3,0;2,0,3,0;f,0,-3,0;2,0,7,0;2,-2,8,0;39,8,-o,1;9,3,p,2;4,4,-8,3;7,-9,-3,0;3,7,-c,4;\
3,6,5,5;6,-d,q,6;29,k,-1a,7;3,0,d,8;q,1,-12,9;2,0,3,9;2,0,-1,9;3,-5,1,a;f,e,9,b;3,-9,-1,c;4,5,-g,d;3,1,h,e;\
4,-l,-8,f;h,-2,q,g;m,3,-9,h;3,-4,-5,i;i,-4,-8,j;6,8,l,k;g,-g,8,l;i,5,-b,m;5,-6,i,n;3,-4,4,o;3,1,-c,p;\
3,2,-c,q;1,-5,5,r;6,-3,a,s;i,-7,-4,t;6,2,f,u;5,-8,-3,v;1,d,-j,w;2,-f,7,x;2,1,g,v;i,i,h,y;d,1,-b,z;5,-3,v,10;\
2,-6,-l,11;3,3,-5,12;5,2,i,13;1,-5,-m,14;4,a,h,15;4,8,1,16;b,0,i,17;3,-5,-m,18;1,-1,b,19;7,-2,f,1a;m,h,-1,1b;\
j,5,-o,1c;4,-3,4,1d;4,-7,s,1e;2,a,-g,1f;3,-6,-7,1g;8,f,-1,1h;3,-1,7,1i;g,-1,-l,1j;9,h,-7,1k;n,b,7,1l;\
b,-4,-i,1m;4,b,u,1n;4,-c,-l,1o;3,-9,-b,1p;3,e,g,1q;1,3,-1,1q;2,-b,d,1l;2,a,-c,1q;hf,-11,1g,1r;2,1,a,1s;\
6,-3,-j,1t;1c,-7,9,1u;8,-4,0,1v;3,8,-1,1w;2,c,9,1x;5,3,-j,1y;9,-l,x,1z;j,-9,-4,20;3,4,-3,21;3,8,-6,22;\
3,-3,0,23;3,-9,e,24;3,5,-b,25;5,-2,k,26;1,4,a,27;f,-f,-8,28;g,1,-8,29;3,2,-9,2a;3,-6,h,2b;3,9,b,28;3,0,-h,2c;\
3,-1,-6,2d;2,-a,5,2e;1,0,5,2f;2,2,-a,29;r,s,x,2g;1,0,-3,2g;1,2,2,2g;1,2,-a,2h;1t,-4,-9,2i;5,-b,e,2j;7,p,-k,2k;\
h,0,g,2l;6,7,7,2m;e,9,-z,2n;a,9,9,2o;3,-e,9,2p;1,b,-7,2q;2,3,-f,2r;i,-a,-w,2s;2,7,3,2t;c,-5,-f,2u;3,-8,-7,2v;\
3,1,j,2w;2,-2,h,2x;17,13,-6,2y;2,2,-1,2y;2,-2,-2,2y;2,-2,0,2y;2,-1,1,2y;1,4,0,2y;1,0,0,2y;1,0,0,2y;1,0,0,2y;\
1,0,0,2y;3,-7,8,2z;12,d,-j,30;3,-8,3,31;4,-e,-a,32;d,4,7,33;3,-7,-5,34;b,2,y,35;j,b,8,36;a,-6,0,37;d,s,2,38;\
d,-8,-i,39;c,3,7,3a;8,-g,-1h,3b;h,d,-5,3c;4,-4,e,3d;3,-e,-4,3e;9,-6,-x,3f;8,c,7,3g;3,-2,-a,3h;4,-6,-g,3i;\
nm,-v,-34,3j;2,1,-1,3j;2,2,1,3j;2,-3,0,3j;k,3,1,3j;q,0,-1,3j;2,1,-2,3j;1,2,-2,3j;1,-3,-1,3j;i,-3,-1,3j;\
1,2,-6,3j;1,-3,5,3j;q,-1,-3,3j;2,-1,3,3j;2,0,-2,3j;k,2,4,3j;k,-5,-3,3j;q,9,8,3j;2,0,0,3j;2,0,0,3j;9,0,0,3j;\
1,0,0,3j;a,0,0,3j;g,0,0,3j;1,0,0,3j;1,-4,2,3j;1,0,2,3j;1,4,-4,3j;9,-2,5,3j;1,2,-5,3j;i,-1,5,3j;2,1,-5,3j;\
7,0,0,3j;1,0,0,3j;1n,-9,-1,3k;4,2,-h,3l;5,8,s,3m;a,2,-q,3n;7,-i,b,3o;9,d,k,3p;c,-8,-3,3q;1a,n,-f,3r;a,-7,3,3s;\
4,-r,-e,3t;g,0,4,3u;d,-4,l,3v;c,8,-a,3w;1,-b,5,3x;2,7,b,3y;4,4,-e,3z;4,-5,0,40;4,4,7,3z;l,-k,-4,41;3,-2,0,42;\
7,8,-9,43;3,5,-2,44;4,-9,4,45;1,-7,m,46;8,-4,-t,47;d,-1,d,48;4,h,r,49;8,6,-6,4a;3,-6,-8,4b;1,-4,4,4b;\
2,0,c,49;b,k,-3,4c;c,-9,c,4d;3,d,-o,4e;4,2,i,4f;g,-c,j,4g;h,-3,i,4h;g,-6,-a,4i;5,0,f,4j;5,3,-k,4k;3,a,k,4l;\
9,e,-4,4m;b,-a,-7,4n;5,c,-6,4o;5,-8,-5,4p;t,b,-f,4q;d,-5,-j,4r;3,-2,-5,4r;3,5,7,4s;1,-1,8,4t;a,d,-9,4u;\
b,b,4,4v;b,-5,u,4w;1,1,4,4w;1,-6,-k,4x;c,-2,w,4y;6,e,-p,4z;6,-5,k,50;3,-b,-e,4y;6,d,v,51;f,-c,p,52;6,v,-o,53;\
8,-q,b,54;4,-6,q,55;3,-3,-14,56;1,-2,w,57;2,8,0,58;2,p,-d,59;2,-m,-8,5a;wi,-4,-3s,5b;2,-1,0,5b;2,1,3,5b;\
2,2,-4,5b;2,-1,7,5b;2,3,-6,5b;2,-1,-9,5b;2,-3,4,5b;2,0,2,5b;2,2,6,5b;2,-5,-5,5b;2,-1,4,5b;2,-1,-1,5b;\
1b,3,-g,5c;5,-5,r,5d;4,c,1,5e;5,6,-f,5f;5,-2,-d,5g;j,-n,e,5h;e,-4,e,5i;6,1,-8,5j;5,-3,-d,5k;4,a,0,5l;\
3,-8,-9,5m;6,7,-2,5n;3,3,m,5o;1,-9,-7,5p;9,3,-v,5q;b,a,1,5r;g,8,-5,5s;d,6,-8,5t;3,-3,0,5u;2,-2,-1,5v;\
4,-6,j,5w;g,k,-n,5x;a,-8,-5,5y;4,3,s,5z;j,d,t,60;3,-5,3,61;g,f,4,62;1,-8,4,63;2,-9,-e,61;i,b,-k,64;2,-3,4,65;\
c,-9,2,66;5,3,-d,67;4,e,b,68;k,-6,-w,69;7,-7,8,6a;2,f,-s,6b;5,-d,6,6c;1,7,6,6d;2,2,-9,6d;1,-4,2,6d;2,2,2,6d;\
f,2,-f,6e;1,-3,-4,6e;8,-h,1,6f;9,e,-8,6g;o,-o,m,6h;2,-4,-1,6i;8,2,-m,6j;1,-7,3,6k;5,-1,v,6l;1,l,-9,6c;\
d,-r,-2,6m;b,-1,-f,6n;4,-5,n,6o;6,-3,-f,6p;1,2,-a,6q;14,-i,1z,6r;a,1,-f,6s;4,c,9,6t;4,-1,-a,6u;2,4,-1,6v;\
4,-1,-c,6w;5,-6,0,6x;1,-7,-3,6y;j,6,17,6z;c,-1,e,70;3,-6,-5,71;4,b,8,72;2,3,-8,6z;n,-l,a,73;1,-1,1,73;\
9,3,-k,74;1,-4,4,75;7,4,o,76;k,1k,c,77;h,3,-a,77;6,7,m,78;1,2,6,78;1,-b,-3,79;5,8,-p,7a;1,-a,-b,7b;5,i,u,7c;\
7,-h,-i,7d;2,-2,-2,7d;2,-5,-2,7d;4,d,a,7a;3,-4,-1,77;5,-5,1,77;1,-3,-3,7e;x,p,-2,7f;2,2,-1,7f;2,-1,0,7f;\
1,-1,-6,7f;2,-1,5,7f;c,2,1,7f;1,8,-3,7f;6,7,d,7g;1,-6,c,7h;h,-5,e,7i;2,-1,b,7i;1,1,-b,7i;6,6,f,7j;6,-f,-6,7k;\
4,-9,3,7l;c,c,o,7m;8,-8,6,7n;ax,-33,-4s,7o;c,-8,5,7p;3,b,7,7q;1,-1,4,7r;4,-5,4,7s;5,-d,3,7t;6,1,-9,7u;\
7,-1,f,7v;a,-5,a,7w;2,a,-2,7x;d,i,-5,7y;6,-2,-b,7z;2,-2,b,80;i,b,-q,81;f,-a,-c,82;4,-1,-c,83;1,-1,6,84;\
2,-2,2,85;38,q,2f,86;1,1,2,86;2,-2,-2,86;1,-3,0,86;2,0,3,86;1,3,-3,86;2,5,a,87;3,-c,-h,88;d,-4,0,89;a,7,k,8a;\
6,8,-n,8b;3,-b,-4,8c;i,i,-6,8d;6,-1,9,8e;3,-1,-k,8f;3,6,3,8g;a,-e,8,8h;a,4,1,8i;7,-7,-e,8j;2p,8,-g,8k;\
2,-4,-1,8k;2,0,3,8k;2,5,-1,8k;2,-4,2,8l;h,-a,-6,8m;6,n,g,8n;4,-3,-7,8o;s,-t,9,8p;d,3,9,8q;2g,-c,-1,8r;\
c,-5,9,8s;3,-8,-5,8t;2,b,-f,8u;2,-g,f,8v;1,-3,-4,8w;2,8,-c,8x;8,f,t,8y;d,6,0,8z;2,-b,5,90;3,d,-d,91;2,-3,i,92;\
1,2,-4,93;f,-5,f,94;7,6,-7,95;5,-c,0,96;2,7,e,97;1x,4,m,98;2,3,-1,98;2,-2,-2,98;2,-3,1,98;2,-1,0,98;2,5,6,98;\
15,-c,-2,99;5,7,0,9a;3,1,-8,9b;3,-2,o,9c;e,7,-a,9d;2,-9,3,9e;7,5,-4,9f;3,-7,-9,9g;3,-6,4,9h;1q,-8,-9,9i;\
e,-3,-8,9j;5,7,7,9k;5,1,-b,9l;3,-6,9,9m;1,6,9,9n;2,-7,-l,9o;9,-a,k,9p;a,-6,-e,9q;3,7,-1,9r;1,6,h,9s;5,-9,-7,9p;\
d,o,t,9t;9,0,-7,9u;5,3,9,9v;3,1,8,9w;4,-3,-f,9t;3,-a,-e,9x;5,-1,8,9y;6,9,h,9z;6,-1,-c,a0;3,-3,4,a1;4,-1,-g,a2;\
c,2,q,a3;4,3,2,a4;5,-d,-a,a5;3,8,d,a6;7,-6,-7,a7;c,z,-n,a8;2,3,3,a9;k,-1,-a,aa;3,4,8,ab;g,-f,-i,ac;f,-3,-2,ad;\
1,6,-2,ae;n,5,2,af;8,-1,2,ag;9,-i,-3,ah;h,-5,2,ai;6,3,-b,aj;5,6,b,ak;3,-4,-9,al;o,-d,-d,am;2,2,-1,am;\
2,-2,0,am;2,0,5,am;9,-5,-i,an;1,b,4,ao;2,-6,i,ap;2,6,-4,aq;4,-5,-5,ar;1,4,-5,as;1m,-e,8,at;k,-6,5,au;\
j,-6,2,av;3,-6,9,aw;cr,1p,1o,ax;4,1,0,ax;1,-1,-2,ax;1,2,0,ax;1,1,0,ax;2,-4,-2,ax;1,0,-4,ax;2,0,7,ax;1,-1,0,ax;\
2,-2,-2,ax;1,-2,6,ax;2,3,-3,ax;1,2,2,ax;1,1,2,ax;1,0,-4,ax;2,1,1,ax;1,-1,-1,ax;29,2,-f,ay;5,6,4,az;4,-d,6,b0;\
3,1,-8,ax;4,9,8,ax;4,2,-7,b1;3,-h,c,b2;1,k,-4,b3;5,-3,-b,b4;2,0,-5,b5;1,1,r,b6;3,-5,-g,ax;2,6,2,b7;1l,b,-2,b8;\
g,-a,-d,b9;4,f,l,ba;2,-c,-f,bb;9,-f,-9,bc;d,-7,-2,bd;3,4,6,be;2,-3,1,bf;1,4,-a,bg;a,-7,g,bh;a,0,-6,bi;\
4,-2,d,bj;5,5,-9,bk;2,0,9,bl;3,-5,3,bm;2,-2,4,bn;2,6,-o,bo;5,-1,7,bp;6,3,u,bq;e,-9,-a,br;4,4,2,bs;4,-6,0,bt;\
2,1,a,bu;1,3,-5,bv;2,1,6,bw;2,5,-1,bq;3,1,6,bx;2,-1,-c,by;h,-h,3,bz;9,-6,-6,c0;3,a,-5,c1;3,-9,b,c2;3,-1,-9,c3;\
3,-1,e,c4;4,5,-k,c5;3,-e,9,c6;3,e,-3,c7;1,5,6,c8;8,2,j,c9;d,9,8,ca;5,0,-9,ca;4,-9,-7,cb;8,5,o,cc;i,0,b,cd;\
4,-5,-1,ce;9,n,-13,cf;c,0,b,cg;4,-5,-5,ch;2,-1,a,ci;2,7,-l,cj;2,-a,f,ck;k,e,h,cl;1,0,2,cm;3,6,-7,cn;f,-g,3,co;\
1,-5,b,cp;4,1,b,cq;4,d,-c,cr;2,b,-5,cs;4,-6,-2,ct;1,8,-4,cs;4,-k,b,cu;a,h,-18,cv;d,-1,f,cw;8,-6,-7,cx;\
ce,4g,w,cy;2,-1,1,cy;2,1,2,cy;1n,-1,0,cy;1,-1,1,cy;1s,0,2,cy;2,-1,2,cy;2,2,1,cy;2,0,-3,cy;1u,-1,7,cy;\
2,-1,-2,cy;1,-2,4,cy;1,2,-1,cy;1a,2,-2,cy;2,0,-2,cy;2,1,-1,cy;10,1,-4,cy;2,-1,2,cy;2,1,-1,cy;q,0,-3,cy;\
2,0,0,cy;2,1,0,cy;34,-2,-7,cy;2,0,-2,cy;2,-1,2,cy;2,0,2,cy;2,1,-1,cy;q,-1,-4,cy;2,0,1,cy;2,1,-1,cy;y,-2,2,cy;\
2,0,-2,cy;2,0,-1,cy;2,-1,1,cy;26,0,0,cy;2,-1,-1,cy;2,1,-1,cy;2,-1,2,cy;2,-1,2,cy;2,1,0,cy;2,1,0,cy;1m,0,1,cy;\
2,-1,0,cy;2,0,1,cy;2,1,1,cy;2,1,0,cy;2,0,-2,cy;2,-1,0,cy;y,-1,1,cy;2,-1,-1,cy;2,0,1,cy;2,0,1,cy;3o,1,4,cy;\
2,1,-2,cy;2,-1,1,cy;2,0,3,cy;2,1,-2,cy;s,0,4,cy;2,0,-1,cy;c,2,-5,cy;so,-4,6,cy;2,1,0,cy;2,0,-1,cy;2,-1,-1,cy;\
2,-1,1,cy;2,1,0,cy;2,-1,2,cy;2,0,1,cy;2,1,-1,cy;14,-2,-5,cy;2,2,-2,cy;2,-2,-1,cy;2,-1,0,cy;2,-2,2,cy;\
2,2,1,cy;1c,2,-5,cy;2,0,-1,cy;2,0,-1,cy;2,-1,-1,cy;2,0,-1,cy;2,-1,2,cy;2,0,1,cy;y,-1,-3,cy;2,-1,-2,cy;\
2,-1,2,cy;2,0,2,cy;12,2,2,cy;2,-1,0,cy;s,-2,3,cy;2,0,-3,cy;q,-1,5,cy;2,-1,-1,cy;2,0,3,cy;12,6,1,cy;2,-2,-1,cy;\
2,0,4,cy;2,-1,0,cy;2,-1,4,cy;2,2,-1,cy;2,2,-4,cy;24,4,2,cy;2,-3,1,cy;2,-1,5,cy;k,2,0,cy;s,-3,-2,cy;2,0,3,cy;\
z,-3,0,cy;2,-1,2,cy;1,-1,7,cy;2,6,-i,cz;q,1,d,cy;2,-3,1,cy;2,-2,7,cy;s,5,-2,cy;2,-2,6,cy;u,8,-b,cy;2,-2,0,cy;\
2,0,3,cy;4,4,-1,cy;2,0,-2,cy;1e,1,-2,cy;2,-1,-3,cy;2,-3,2,cy;2,3,1,cy;2,2,-1,cy;2,1,1,cy;a2,1,-8,cy;2,-3,1,cy;\
2,-1,0,cy;2,3,4,cy;2,1,-2,cy;r,-2,-7,cy;2,0,2,cy;1,1,-3,cy;10,6,4,cy;2,-1,-4,cy;2,-3,2,cy;r,-1,-6,cy;\
2,1,-2,cy;1,3,2,cy;s,-5,1,cy;2,-1,1,cy;4e,-1,-5,cy;2,1,-2,cy;2,-1,-2,cy;2,-1,2,cy;2,0,4,cy;2,1,-1,cy;\
2,1,1,cy;18,1,-7,cy;2,-1,-2,cy;2,1,5,cy;2,0,2,cy;q,3,-2,cy;2,-1,-2,cy;2,1,3,cy;q,4,-7,cy;2,-2,2,cy;2,-1,3,cy;\
y,0,-9,cy;2,-3,-1,cy;2,0,3,cy;2,1,3,cy;20,-6,-c,cy;2,1,0,cy;2,1,2,cy;2,3,-1,cy;2,-2,-2,cy;2,-3,-3,cy;\
2,-2,3,cy;2,0,3,cy;2,2,2,cy;2,2,2,cy;s,-1,6,cy;2,0,-3,cy;bp,-2,0,cy;2,0,-1,cy;1,0,-2,cy;2,-2,0,cy;2,1,5,cy;\
2,1,0,cy;u,-5,-e,cy;k,-5,-1,cy;k,3,6,cy;y,-1,4,cy;2,-2,1,cy;2,0,3,cy;2,3,-2,cy;o,3,-2,cy;2,-2,4,cy;2,1,3,cy;\
2,1,-1,cy;7g,-8,-o,d0;2,1,-7,d0;2,-4,2,d0;2,2,5,d0;3,7,-4,d0;2,-9,7,d0;2,0,4,d0;2,2,-3,d0;v,1,g,d1;j,-5,-8,d2;\
a,0,-n,d3;5,-b,8,d4;1,a,-6,d5;2,8,-h,d6;2,-d,s,d7;2,-2,-6,d8;4,8,9,d9;1i,l,-2,da;9,6,4,db;3,-8,-7,dc;\
h,8,-l,dd;f,-4,f,de;6,d,-13,df;7,-n,k,dg;17,d,-1b,dh;3,-1,f,di;c,-7,-d,dj;1,k,1,dk;16,-v,f,dl;2,2,1,dl;\
2,-5,-c,dl;2,1,g,dl;2,2,9,dm;b,-5,-u,dn;4,-e,0,do;4,a,u,dp;1,g,-j,dq;8,-z,e,dr;g,7,i,ds;1,-h,-h,dt;4,7,-g,du;\
1,6,-8,dv;2d,-r,2k,dw;g,k,-17,dx;e,4,10,dy;4,-3,-1,dz;c,a,-3,e0;f,7,6,e1;5,8,6,e2;6z,-1,3g,e3;2,-3,-2,e3;\
2,4,-1,e3;2,0,-c,e3;1n,-c,i,e4;4,-6,-h,e5;7,x,-4,e6;e,d,-c,e7;4,4,b,e8;2,-p,a,e9;2,e,7,ea;g,1,-1s,eb;\
1,-3,6,ec;l,-2,-t,ed;4,-2,b,ee;4,0,11,ef;3,9,-6,eg;1,-b,-n,eh;3v,-b,k,ei;1,2,c,ej;8,-c,-b,ek;2,8,-h,el;\
9,6,-6,em;p,5,-6,en;4,-1,-6,eo;3,-1,5,ep;3y,-g,-e,eq;1,1,8,eq;1,4,-2,eq;j,2,-9,er;6,-1,3,es;3,-c,3,et;\
4,9,-2,eu;1,-f,3,ev;2,-4,e,ew;1,h,-q,ex;5,-3,n,ey;1,-c,-g,ez;2,-6,9,f0;1d,d,-s,f1;l,b,1,f2;4,2,2,f2;3,-6,-3,f3;\
3,-o,8,f4;1,9,-a,f5;a,1,2a,f6;b,8,-x,f7;5,-1,j,f8;4,-j,r,f9;m,d,l,fa;8,-a,8,fb;9,-b,-23,fc;3,c,7,fd;3,-9,e,fe;\
d,-g,-16,ff;a,a,-l,fg;2,3,b,fh;7z,2g,o,fi;2,0,1,fi;3,-7,-8,fj;e,d,-1,fk;3,9,6,fl;1,-a,m,fm;b,-a,-4,fn;\
a,-9,g,fo;9,10,-d,fp;p,2,q,fq;3,b,-6,fr;1,8,g,fs;e,-1l,-25,ft;k,-5,-6,fu;7,i,-2,fv;8,-l,f,fw;3,f,-7,fx;\
4c,3,-t,fy;p,-c,-4,fz;7,1,1,g0;1,-4,3,g1;4,0,7,g2;4,7,-a,g3;3,h,f,g4;3,-l,-b,fz;5,-1,4,g5;4g,-2,-b,g6;\
y,0,-5,g7;5,3,-3,g8;1,7,1,g9;8,u,5,ga;h,-5,h,gb;6,k,-n,gc;i,-q,-11,gd;2,1,-9,ge;9,1,e,gf;4,g,4,gg;2,-w,-c,gh;\
2,g,m,gi;2,l,-l,gj;8,-v,-14,gk;l,d,-e,gl;2,-a,n,gm;15,r,1,gj;j,-3,-v,gn;h,g,3,go;4,-5,-d,gp;2c,w,3b,gq;\
1,3,2,gq;2,-3,2,gq;3,6,2,gr;1c,8,-5,gs;2,7,3,gt;2,-8,-j,gu;3,-k,n,gv;4,j,l,gw;1,-6,-5,gx;a,u,-1b,gy;2,-6,1,gz;\
a,e,d,h0;5,-7,h,h1;3,-4,-7,h2;a,-h,-1g,h3;e,-4,h,h4;1,f,-d,h5;5,9,6,h6;7,-g,-t,h7;2,c,1,h8;b,9,b,h9;d,-15,b,ha;\
2,5,-n,hb;d,-m,3,hc;2,-4,-d,hd;4,b,-1,he;1,7,-5,hf;3,0,1w,hg;2,0,-b,hh;g,-g,a,hi;2,3,h,hj;b,-8,-1e,hk;\
4,-5,9,hl;3,-2,g,hm;3,a,17,hn;a,-n,b,ho;b,a,-m,hp;c,d,1u,hq;i,g,3,hr;c,-4,n,hs;1,0,4,ht;4,-6,-e,hu;2,-9,a,hv;\
1,3,8,hw;6,h,-1k,hx;2,3,4,hy;b,-6,-o,hz;1,6,0,i0;9,a,1a,i1;9,4,7,i2;6,6,-4,i3;2,-2,5,i4;4,-5,-o,i5;a,j,-g,i6;\
1,5,-4,i7;1,-7,-i,i8;1,-7,c,i9;6,0,g,ia;8,d,l,ib;d,0,k,ic;5,5,1,id;5,0,-a,ie;9,a,-u,if;2,-4,2,ig;9,9,4,ih;\
5,-3,7,ii;5,-3,a,ij;u,5,-1p,ik;2,-1,2,ik;2,1,4,ik;2,-a,c,il;3,7,-l,im;8,-b,7,in;3,e,h,io;f6,0,-41,ip;\
2,0,-4,ip;2,-6,-1,ip;a,8,-6,ip;11,-3,9,ip;1,7,-b,ip;2,0,5,ip;a,2,2,ip;r,-4,9,ip;1,-1,-6,ip;y,d,d,iq;1,-8,3,ir;\
2,-5,1,is;6,-4,9,it;5,-4,d,iu;1,-2,-t,iv;2,3,-i,iw;b,5,-h,ix;2,2,7,iy;e,3,-j,iz;5,-5,-5,j0;3,-9,-2,j1;\
3,4,c,j2;3,-4,c,j3;7,-g,3,j4;3,-7,1,j5;9,f,e,j6;f,-d,7,j7;3,-3,-3,j8;3,0,p,j9;d,-a,-9,ja;7,o,3,jb;c,x,d,jc;\
3,7,l,jd;3,0,-h,je;3,-7,c,jf;e,-d,5,jg;3,4,-a,jh;a,j,-h,ji;9,3,r,jj;i,7,2,jk;1,-2,-c,jl;1o,-9,1d,jm;2,-3,-1,jm;\
2,0,4,jm;3,-1,-e,jn;3,8,5,jo;g,-i,-f,jp;4,-6,-8,jq;4,g,3,jr;12,-i,o,js;3,8,3,jt;3,-d,-h,ju;3,2,n,jv;3,b,8,jw;\
9,q,n,jx;i,6,i,jy;5,5,-8,jz;5,8,-l,k0;9,-9,-n,k1;4,-6,f,k2;4,-d,-2,k3;1,-5,8,k4;7,5,h,k5;5,-2,l,k6;n,4,-7,k7;\
cc,-23,-65,k8;2,1,0,k8;2,0,-3,k8;2,0,1,k8;2,-4,1,k8;2,0,4,k8;2,1,a,k9;2,9,-1,ka;2,2,-g,kb;2,-3,-a,kc;\
2,-b,1,kd;2,-3,6,ke;2,-7,9,kf;2,3,a,kg;7,4,-2,kh;3,2,i,ki;38,c,-1m,kj;4,-7,6,kk;8,e,-j,kl;d,-z,p,km;d,c,-g,kn;\
3,1,-d,ko;3,-n,e,kp;9,a,-u,kq;2,1,f,kr;d,-8,0,ks;f,-1,1c,kt;6,-b,-3,ku;6,5,r,kv;3,-9,-17,kw;3,j,16,kx;\
3,-r,-i,ky;d,-a,w,kz;e,-3,m,l0;3,-5,d,l1;9,k,-i,l2;9,6,-s,l3;d,p,i,l4;2,-8,-8,l5;2,g,2,l6;2,-h,e,l7;a,b,d,l8;\
9,-2,h,l9;4,f,-f,la;7,b,-j,lb;6,4,-l,lc;5,6,-2,ld;iu,-o,-4l,le;2,0,1,le;2,0,-1,le;19,3,-3,le;2,-1,0,le;\
2,0,1,le;1,1,0,le;2s,1,0,le;2,0,0,le;2,-1,-2,le;2,0,-2,le;2,-1,0,le;2,0,0,le;2n,-1,3,le;1,-1,0,le;2,1,-2,le;\
2,-1,0,le;2q,-1,3,le;2,1,-1,le;24,1,6,le;2,-1,0,le;2,-2,-2,le;dm,-7,m,le;2,4,-3,le;2,0,-3,le;2,-1,-2,le;\
2,-2,-2,le;2,-1,c,le;y,0,-t,le;2,0,-3,le;2,-2,3,le;2,1,1,le;s,7,1,le;2,-1,3,le;k,1,-f,le;i,-4,-1,le;2,-1,1,le;\
1w,-5,f,lf;1,-2,-5,lf;2,-3,8,lf;4,4,-c,lg;3,-7,3,lh;1,1,2,li;g,-2,-b,lj;b,-5,-g,lk;1,-3,d,ll;2,7,-h,z;\
1,-8,7,lm;2,0,6,ln;5,7,f,lo;5,-3,5,lp;1,-9,6,lq;2,1,-8,lr;5,g,-n,ls;1k,-d,1u,lt;2,3,3,lt;2,0,-4,lt;f,3,x,lu;\
3,4,-y,lv;1,-5,-7,lw;2,-1,3,lx;5,1,9,ly;3,-a,v,lz;1,-1,6,m0;2,4,1,m1;5,1,-1w,m2;3,9,13,m3;1,6,-4,m4;2,-4,-4,m5;\
3,-k,-n,m6;1,1,9,m7;2,0,-g,m8;3,b,i,m9;3,-2,-3,ma;1,h,b,mb;2,-j,c,mc;1,6,9,md;2,-4,-5,me;1,0,a,mf;2,-1,-k,mg;\
3,-6,-9,mh;1,4,5,mi;2,-2,-8,mj;e,k,-b,mk;c,0,-d,ml;1,4,r,mm;2,-c,-x,mn;1,1,-5,mo;2,-3,g,mp;1,-2,-5,mq;\
2,1,b,mr;1,3,-7,ms;2,4,k,mt;2,-2,-7,mu;g,j,-3,mv;g,-d,t,mw;2,4,1,mx;a,d,-4,my;9,-a,-9,mz;7,9,-m,n0;5,-3,18,n1;\
2,2,-4,n2;5,-1,-s,n3;1,-g,p,n4;2,d,-e,n5;2,-1,-7,n6;1,-1,b,n7;2,2,-f,n8;2d,-2,-1r,n9;f,-5,a,na;6,b,-b,nb;\
5,-3,-9,nc;1,-7,3,nd;2,-1,0,ne;1,-4,-2,nf;2,-2,0,ng;1,5,a,nh;2,-3,-5,ni;v,l,-h,nj;2,2,-1,nj;1,-1,1,nj;\
1,-2,3,nj;e,-c,-6,nk;4,-6,0,nl;4,v,-7,nm;3,-a,-7,nn;1,6,2,no;2,1,-6,np;2,-6,a,nq;3,-9,5,nr;3,3,j,ns;3,4,-6,nt;\
3,-1,-t,nu;1,-1,-6,nv;2,p,8,nw;1,0,-f,nx;2,0,7,ny;2,-3,4,nz;3,-2,8,o0;2,-p,n,o1;6,g,-14,o2;a,-5,9,o3;\
1,6,-4,o4;6,9,-s,o5;1,-1,-3,im;2,-1,-6,o6;4,-g,q,o7;1,4,-6,o8;2,1,-6,o9;3,4,-6,oa;1,5,-b,ob;5,2,q,oc;\
1,-2,-8,od;2,5,a,oe;1,1,-6,of;2,-6,d,og;2,-1,-7,oh;70,-g,2t,le;2,-1,2,le;2,1,1,le;2,1,-2,le;2,-1,-3,le;\
w,0,-3,le;2,0,0,le;2,0,-1,le;2,-1,0,le;2,0,3,le;m,-3,5,le;2,-2,2,oi;2,1,3,le;2,1,-3,le;2,1,-2,le;o,6,7,le;\
2,0,1,le;2,0,-4,le;2,-2,0,le;a,2,-4,le;g,1,-2,le;2,-1,-2,le;2,0,2,le;3a,-1,-7,le;2,0,-1,le;2,-1,0,le;\
2,0,2,le;2,0,1,le;2,1,1,le;2,1,1,le;q,1,-5,le;2,0,2,le;2,2,1,le;k,0,c,le;w,0,-8,le;2,0,2,le;2,3,2,le;\
2,3,-1,le;2,-4,-4,le;g,-1,-5,le;2,1,1,le;2,0,-2,le;y,-4,-3,le;2,1,-3,le;2,-1,-2,le;2,1,1,le;1s,-2,-3,le;\
2,-2,1,le;2,0,2,le;2,1,2,le;i,-1,-7,le;2,-1,-2,le;a,1,-b,le;s,-2,5,le;2,1,1,le;g,-2,7,le;2,0,-1,le;2,0,-1,le;\
48,1,4,le;2,-2,-1,le;2,0,3,le;2,0,1,le;2,2,0,le;23,f,7,oj;2,-1,-2,oj;2,-4,-1,oj;2,2,2,oj;1,0,4,oj;i,-9,-j,ok;\
b,-2,-f,ol;5,-1,1b,om;4,g,-9,on;11,-5,f,oo;1,-1,5,op;2,-6,f,oq;c,c,-j,or;5,-d,e,os;3,a,-i,ot;3,-5,h,ou;\
3,0,-5,ov;1,-1,9,ow;2,-6,-1,ox;1,6,7,oy;2,2,-g,ov;1,-3,-1,oz;2,9,a,p0;1,-3,-5,p1;2,5,-4,p2;2,-h,2,p3;\
g7,u,10,p4;2,1,-2,p4;2,-1,-2,p4;2,-1,1,p4;2,-1,2,p4;2,0,2,p4;2,2,0,p4;2,0,3,p4;2,2,3,p4;1,3,5,p4;1,4,6,p4;\
15,-4,-h,p5;6,-3,-5,p6;2,-2,-b,p7;4,e,3,p8;3,-6,g,p9;1,-h,1,pa;1,0,-8,pb;1,m,5,pc;14,0,7,pd;e,3,-5,pe;\
1,0,2,pe;5,-4,-4,pf;c,b,-4,pg;d,9,-5,ph;1,-9,-i,pi;2,7,s,pj;2,-c,-k,pk;b,6,u,pl;8,b,8,pm;5,-7,7,pn;1,3,-m,po;\
2,1,v,pp;1,3,2,pq;2,1,-5,pr;9,6,-e,ps;b,f,u,pt;5,-7,-l,pu;1,1,a,pv;2,-8,-7,id;2,2,0,pw;g,-12,-1y,px;h,1,-a,py;\
1,6,d,pz;2,-9,c,q0;1,-5,-j,ka;2,3,b,q1;2,5,9,q2;1,2,-8,q3;2,8,3,q4;1,0,-a,q5;2,-f,-d,q6;1,9,m,q7;2,-8,-i,q8;\
e,-a,b,q9;2,4,-6,qa;2,-a,l,qb;b,8,1,qc;2,-2,6,qd;3,-4,-13,qe;3,3,-4,qf;1,0,a,qg;2,-3,4,qh;a,-f,16,qi;\
2,0,-8,qj;2,-2,i,qk;d,5,-k,ql;2,4,-6,qm;1,-f,m,qn;a,g,0,qo;2,0,2,qp;8,2,-d,qq;4,b,s,qr;d,1,n,qs;6,b,-h,qt;\
4,3,o,qu;2,-4,-5,qv;i,-5,t,qw;2,1,-9,qw;2,-1,f,qw;2,-5,-3,qx;2,c,6,qy;i,-6,f,qz;4,-a,-t,r0;3,k,2,r1;2w,w,-3m,r2;\
2,1,0,r2;1,2,-1,r2;1,-1,-6,r2;2,-2,-2,r3;2,1,9,r2;2,-5,-4,r2;1,4,4,r2;2,1,-1,r2;2,0,0,r2;1,0,-4,r4;o,-2,6,r2;\
2,2,-1,r2;1,0,0,r2;1,-1,4,r2;1,0,0,r2;1,1,-4,r2;a,7,2,r2;2,0,-2,r5;1e,-h,e,r6;3,h,-u,r7;3,-1,14,r8;3,-g,-t,r9;\
2,6,e,ra;1,-1,3,ra;3,9,-5,rb;3,7,-7,rc;3,-b,d,rd;3,7,0,re;3,-c,h,rf;1,3,-1a,rg;2,-a,5,rh;1,9,-9,ri;2,c,c,rj;\
1,-k,b,rk;2,6,-d,rl;1,7,f,rm;2,-g,0,rn;1,o,-g,ro;2,-6,t,rp;1,-b,-t,rq;2,7,z,rr;1,3,b,rs;2,-9,-1m,rt;1b,-9,1g,ru;\
f,e,f,rv;5,-k,-m,rw;1,e,t,rx;2,-3,-c,ry;b,n,-1x,rz;b,c,a,s0;3,-6,-e,s1;3,-4,-a,s2;1,-6,2,s3;2,8,c,s4;\
1,-a,-8,s5;2,0,a,s6;1,f,3,s7;2,-3,0,s8;1,-7,-d,s9;2,8,n,sa;7,e,-4,sb;g,-3,-e,sc;3,a,b,sd;3,-c,5,se;1,1,-3,sf;\
2,2,-l,sg;1,7,6,sh;2,-4,k,si;1,0,-o,sj;2,-3,b,sk;2,5,3,sl;3h,-1r,a,sm;2,3,3,sm;1,-1,-3,sm;2,-3,2,sm;j,-r,3,sn;\
a,5,-5,so;8,8,-c,sp;6,p,i,sq;7,1,-g,sr;5,-8,-k,ss;4,-b,12,st;3,c,g,su;9,-7,-1,sv;3,2,-18,sw;3,-7,5,sx;\
3,8,15,sy;1,1,-g,sz;2,5,-p,t0;1,-f,f,t1;2,f,9,t2;1,-8,2,t3;2,-f,-2,t4;1,-8,-4,t5;2,13,-9,t6;1,-10,-6,t7;\
2,j,2,t8;1,-2,w,t9;2,a,-8,ta;1,-4,e,tb;2,-j,-t,tc;1,-5,c,td;2,3,-5,te;1,r,-c,tf;2,8,-5,tg;1,-g,2,th;2,-b,-1,ti;\
3b,10,-n,tj;e,2,1,tk;1,-4,3,tl;1,-1,-5,tm;3,2,-5,tn;3,1,g,to;1,6,-b,tp;2,-k,b,tq;1,j,-5,tr;2,-3,g,ts;\
1,-b,-w,tt;2,9,-c,tu;1,-4,9,tv;2,-3,w,tw;1,5,-1g,tx;2,-7,g,ty;1,8,1,tz;2,-7,i,u0;1,4,-5,u1;2,e,1,u2;2,-e,0,u3;\
1,a,j,u4;2,-k,-h,u5;1,i,-f,u6;2,-k,7,u7;i,11,-1,u8;b,-b,-9,u9;2,b,2,ua;2,8,-f,ub;3,-3,7,uc;2,-7,m,ud;\
3,c,-5,ue;1,-o,-q,uf;2,2,6,ug;1,e,y,uh;2,-5,-h,ui;1,-1,-5,uj;2,-5,-d,uk;1,4,4,ul;2,-3,3,um;1,l,8,un;3,-j,-i,uo;\
2,-1,l,up;1,c,-2,uq;2,0,5,ur;1,-2,5,us;2,-8,-4,ut;1,h,-c,uu;2,-c,-9,uv;1,9,z,uw;2,-2,-g,ux;1,5,7,uy;2,-7,4,uz;\
1,2,-2,v0;2,-9,-y,v1;1,7,17,v2;2,-g,-19,v3;12,12,d,v4;2,1,-1,v4;2,-5,-1,v4;2,3,7,v4;1,3,-1,v4;b,-1,-9,v5;\
5,2,i,v6;3,-g,-i,v7;3,6,t,v8;3,-2,-18,v9;3,6,1g,va;3,0,-k,vb;1,0,-n,vc;1,4,w,vd;3,-5,-1a,ve;3,1,e,vc;\
3,0,r,vf;2,-5,-g,vg;1,7,p,vh;2,-7,-h,vi;1,-9,-l,vj;2,k,-c,vk;2,-a,1j,vl;1,-4,-14,vm;2,d,j,vn;9c,-2x,a,vo;\
1,-2,4,vo;1,1,4,vo;b,4,-q,vp;7,0,x,vq;3,3,-i,vr;3,1,-8,vs;3,3,k,vt;1,-6,-2,vu;3,-2,-7,vv;2,-6,-2,vw;1,-2,-3,vx;\
2,3,k,vy;3,a,-w,vz;1,-a,3,w0;2,5,0,w1;16,-c,w,w2;f,3,-d,w3;f,4,o,w4;b,-9,-5,w5;7,-1,-1,w6;5,4,5,w7;5,8,2,w8;\
3,-9,-h,w9;3,c,b,wa;1,0,6,wb;2,-g,-p,wc;1,3,-6,wd;2,-4,3,we;1,4,1,wf;2,3,h,wg;1,1,-3,wh;2,-1,-4,wi;2,0,a,on;\
p,o,-x,wj;h,-2,-16,wk;7,6,1p,wl;3,2,-9,wm;3,-4,-o,wn;3,i,4,wo;3,-7,5,ok;3,-c,t,wp;3,-5,-i,wq;3,0,-c,wr;\
3,5,-l,ws;1,-5,g,wt;2,o,c,wu;1,-q,-l,wv;2,1,l,ww;1,d,m,wx;2,3,-4,wy;1,-3,-k,wz;2,5,-g,x0;1,b,d,x1;2,-q,6,x2;\
1,8,-a,nu;2,d,d,x3;1,-e,-7,x4;2,9,6,x5;1,-7,-j,x6;2,4,1,x7;1,-c,o,x8;2,-6,-m,x9;2m,e,-v,xa;b,a,-1,xb;\
5,-e,-9,xc;3,5,o,xd;3,-5,-a,xe;3,7,-l,xf;1,1,c,xg;2,2,n,xh;3,-e,-q,xi;1,i,v,xj;2,-4,-d,xk;2,0,-7,xl;h,f,-4,xm;\
f,-5,-l,xn;3,5,5,xo;3,-4,12,xp;3,-1,-o,xq;4,g,-5,xr;2,0,5,xs;3,-4,a,wy;3,-5,c,xt;3,-8,-9,xu;1,9,i,xv;\
2,6,-c,xw;3,-5,-7,xx;1,1,-k,im;2,1,y,xy;1,-1,-p,xz;2,-8,-7,y0;2,4,12,y1;e,p,-w,y2;8,f,-7,y3;5,-v,-z,y4;\
6,3,s,y5;4,0,-e,y6;4,5,u,y7;2,u,-f,y8;3,-h,-4,y9;4,1,-o,ya;1,5,1n,yb;2,6,-v,yc;1,-4,d,yd;2,1,c,ye;1,-6,-h,yf;\
2,b,6,yg;1,-8,-1g,yh;1,-4,1i,yi;2,d,4,yj;1,-3,-1e,yk;1,-1,1i,yl;2,-f,-7,ym;1,l,-13,yn;1,-w,1h,yo;1,r,-1g,yp;\
1,-o,k,yq;2,8,u,yr;1,-3,-7,ys;3,-4,5,yt;2,-4,-4,yu;1,-1,6,yv;2,1,-1g,yw;1,-1,d,yx;2,o,x,yy;1,-7,6,yz;\
2,-9,-2,z0;2,-2,-p,z1;a,11,-e,z2;i,-1,k,z3;3,-2,-b,z4;3,a,0,z5;1,1,-m,z6;2,-2,x,z7;1,3,-q,pw;b,-g,-r,z8;\
8,-6,-c,z9;y,m,-2,za;c,f,9,zb;4,-8,-a,zc;1,-i,-4,zd;2,j,5,ze;3e,-4z,-d,zf;1,-2,1,zf;1,2,1,zf;2,1,0,zf;\
2,0,-2,zf;2,-2,-4,zf;2,-2,1,zf;2,-1,4,zf;2,1,2,zf;p,4,-k,zg;9,-f,-i,zh;b,n,y,zi;8,-d,-9,zj;9,-i,e,zk;\
6,d,-5,zl;6,-5,f,zm;6,n,-n,zn;4,-p,-h,zo;2p,12,h,zp;o,2,-g,zq;5,-1,6,zr;4,-1,m,zs;x,e,-d,zt;2,2,3,zt;\
2,2,-1,zt;2,2,-3,zt;1,-6,-1,zt;k,7,-x,zu;a,-5,k,zv;8,a,-w,zw;7,1,v,zx;7,-8,-6,zy;5,-b,-4,zz;6,4,h,100;\
d,p,-1i,101;9,2,l,102;c,2,l,103;1,-m,-11,104;2,4,-1,105;h,-3,-x,106;i,2,a,107;5,-8,-2,108;3,7,9,109;g,c,-k,10a;\
5,-6,r,10b;3,-6,2,10c;f,9,-19,10d;8,5,11,10e;o,-q,b,10f;2,0,5,10f;2,1,-1,10f;h,0,-h,10g;5,-8,o,10h;3,1,-j,10i;\
7,0,w,10j;g,-f,l,10k;f,5,-i,10l;6,-e,0,10m;7,-7,-7,10n;6,d,7,10o;w,e,-1j,10p;2,0,2,10p;2,-2,0,10p;b,9,-d,10q;\
l,e,-14,10r;2,-g,1f,10s;u,-j,s,10t;d,8,-6,10u;8,-e,4,10v;7,-3,b,10w;9,2,-m,10x;5,3,-8,10y;4,c,y,10z;7,-i,1,110;\
2,e,-o,111;1,-2,j,112;2,-4,a,113;2,3,-4,114;m,-g,-n,115;l,-c,-6,116;5,3,t,117;2,7,-10,118;2,-e,15,119;\
2,6,-g,11a;1,-7,2,11b;2,5,-r,11c;1,-3,1,11d;2,5,f,11e;a,z,2w,11f;c,-9,-1,11g;4,e,-8,11h;1,0,0,11h;1,0,0,11h;\
2,-4,4,11i;f,f,6,11j;f,6,-e,11k;6q,-1y,13,11l;l,-h,8,11m;7,c,-h,11n;4,b,-5,11o;2,-w,m,11p;1,7,l,11q;2,9,-w,11r;\
1,-5,j,11s;2,5,-d,im;1,-1,7,11t;2,-4,c,11u;3,9,-9,11v;2,-h,-h,11w;o,u,1k,11x;g,6,-6,t6;6,-f,-p,11y;3,b,12,11z;\
5,-9,-9,120;5,-2,-a,121;3,c,-b,122;3,-h,l,123;3,b,-j,124;3,-c,-4,125;3,-2,e,126;3,4,q,127;1,d,-r,128;\
2,5,-i,129;h,f,1b,12a;b,0,-g,12b;7,-d,w,12c;9,i,-a,12d;3,-a,0,12e;3,d,a,12f;f,9,-w,12g;8,-6,-f,12h;7,7,13,12i;\
d,k,-19,12j;a,-c,-5,12k;4,2,o,12l;3,8,8,12m;n,12,-1p,12n;2,0,-3,12n;2,0,-3,12n;2,-4,1,12n;k,10,-25,12o;\
1,-q,1p,le;1x,-z,7,12p;2,-4,2,12p;2,-3,1,12p;2,3,1,12p;2,2,-2,12p;2,4,1,12p;2,-2,0,12p;r,4,0,12q;5,-e,5,12r;\
4,-3,g,12s;3,9,-g,12t;5,7,h,12q;4,-p,-k,12u;b,z,-6,12v;20,-1b,o,12w;a,-5,-6,12x;5,4,j,12y;3,c,-a,12z;\
k,-t,-k,130;2,0,3,130;2,1,-4,130;2,-3,2,130;m,0,-b,131;g,-e,-a,132;5,n,4,133;3,-j,-9,134;3,p,a,135;5,-1,e,136;\
aq,-8,h,137;2,0,-4,137;2,-3,4,137;2,0,1,137;2,1,3,137;2,0,2,137;2,0,2,137;2,1,-4,137;2,1,2,137;2,2,-7,137;\
2,-2,3,137;2,0,-3,137;2,1,1,137;i,2,-3,137;2,0,-1,137;k,-7,0,137;i,6,3,137;2,-6,6,137;s,-1,c,137;2,1,-7,137;\
g,1,6,137;2,2,-6,137;2,0,-2,137;q,2,3,137;2,2,-1,137;2,-2,-1,137;9y,7,-i,137;2,0,1,137;10,1,-a,137;2,-1,2,137;\
2,0,3,137;i,3,-d,137;2,-1,4,137;b,4,-3,138;q,-k,l,139;g,-2,s,13a;c,-2,-k,13b;d,-8,-1,13c;8,n,8,13d;5,-1,l,13e;\
6,-8,-9,13f;3,d,-4,13g;9i,-1k,33,13h;2,1,-1,13h;2,-2,-4,13h;2,0,6,13h;2,1,-2,13h;22,j,-c,9o;5,-d,-5,13i;\
5,-5,7,13j;7,k,b,13k;3,-i,-q,13l;5,p,y,13m;3,-s,8,13n;5,-6,-f,13o;3,-2,5,13p;3,4,4,13q;3,p,b,13r;3,-a,-4,13s;\
3,-5,7,13t;1,-c,-r,13u;1,5,n,13v;2,3,-3,13w;1,-c,-4,13x;2,3,-4,13y;1,g,5,13z;2,-3,2,140;1,-9,d,141;2,-3,-a,142;\
1,l,l,143;2,-9,-9,144;2,-9,3,145;9,e,v,146;1,0,-2,146;7,0,-f,147;3,a,b,148;3,-n,-f,149;1,5,-7,14a;1,g,l,14b;\
2,-i,-4,14c;3,-1,-3,14d;b,n,1n,14e;3,-5,-p,14f;3,1,w,14g;n,g,-b,14h;c,c,-5,14i;5,6,-a,14j;3,-k,-6,14k;\
3,-3,j,14l;3,-4,-q,14m;3,1,7,14n;3,d,1f,14o;1,c,-s,14p;1,-1,-o,14q;2,-8,18,14r;1,2,-h,14s;2,-1,o,14t;\
1,-2,-13,14u;2,4,-5,14v;1,-7,4,14w;2,9,m,14x;1,-i,7,14y;2,1,-s,14z;1,-2,d,150;2,w,-t,151;1,-q,1f,152;\
2,7,g,153;1,-4,-o,154;2,0,-z,155;1,-5,p,ep;2,c,-y,156;q,-a,-w,157;o,b,2,158;4,6,-9,159;3,-o,-4,15a;3,0,c,15b;\
3,3,k,15c;3,a,-1b,15d;6,-4,19,15e;3,4,-x,15f;1,a,i,15g;1,-8,-8,15h;2,-8,-l,15i;1,5,p,15j;2,-5,-e,15k;\
1,8,-5,lp;2,4,10,15l;1,1,-l,15m;2,-2,-5,15n;1,-6,l,15o;2,-4,0,15p;1,c,-3,15q;2,-9,-k,15r;1,-e,v,15s;3,k,2,15t;\
2,-1,-8,15u;f,-7,-2e,15v;j,0,p,15w;7,d,-t,15x;3,-9,-9,im;3,5,t,15y;3,-g,-2,15z;f,-6,-13,160;j,-1,a,161;\
7,-h,-6,162;3,7,-6,163;6,f,8,164;cs,-1h,9,165;2,2,1,165;2,0,0,165;2,1,-3,165;2,-1,-1,165;2,-3,4,165;2,1,0,165;\
2,-1,1,165;2,1,-4,165;2,3,5,165;2,1,-2,165;6o,0,-9,165;u,-4,5,165;2,1,0,165;2,-1,-3,165;2,-1,-1,165;2,-3,3,165;\
2,1,2,165;1o,0,5,165;2,3,-5,165;i,-3,b,165;k,2,0,165;1u,2,-2,165;2,-1,-9,165;2,2,d,165;q,1,-6,165;2,3,0,165;\
2,-2,2,165;a,5,-c,165;4a,-4,-9,166;3,6,-6,166;1,-4,7,166;o,0,d,167;2,1,1,167;2,-1,-8,167;p,-c,d,168;a,-2,-z,169;\
a,o,t,16a;g,-b,b,16b;a,-3,-p,16c;c,a,q,16d;e,-i,-k,16e;e,-1,6,16f;8,-4,-f,16g;8,-1,j,16h;7,5,-g,16i;j,-j,e,16j;\
c,-3,-b,16k;8,-1,f,16l;1,-1,-3,16m;3,4,4,16n;1,-7,-2,16o;2,4,7,16l;1,-1,-c,16p;3,-1,7,16l;m,-7,3,16q;\
c,-5,-2,16r;6,a,b,16s;5,-b,-1,16t;1,2,2,16u;2,-3,7,16t;1,1,-6,16v;1,7,-n,16w;2,-2,3,16x;2,4,2,16y;1,2,-6,16z;\
2,-1,-2,170;1,-5,u,171;2,0,-2,172;z,h,1,173;1,1,2,173;2,0,-5,173;2,-2,1,173;2,0,3,173;g,a,-c,174;5,-i,g,175;\
5,-5,c,176;4,f,-z,177;3,3,w,178;3,2,-e,179;3,-1,-6,17a;5,-1,x,17b;3,-a,-7,17c;3,g,-j,17d;4,-s,6,17e;1,4,-5,17f;\
3,9,-6,17g;p,m,v,17h;2,-1,0,17h;2,3,2,17h;6,5,1,17i;7,-d,-6,17j;5,-1,2,17k;3,1,-g,17l;q,b,-8,17m;s,8,3,17n;\
8,2,f,17o;8,-g,-j,17p;5g,b,-1h,17q;k,8,2,17r;1,0,0,17r;6,-g,-9,17s;5,b,-g,17t;5,-f,c,17u;1,a,-6,17v;2,-4,c,17w;\
1,6,-e,17x;2,1,8,17y;1,-6,4,17z;n,s,-d,180;a,-e,-k,181;3,7,-4,182;5,-8,-9,183;3,-8,-j,184;1,3,p,185;2,1,-c,186;\
2,l,t,187;1,5,3,188;4,0,-9,189;5,-c,2,18a;1,2,3,18b;2,2,-a,18c;1,8,q,18d;1,-3,-8,18e;3,4,2,18f;1,-2,0,18g;\
1,-g,-8,18h;1,4,0,nv;3,-2,a,y2;1,-7,-d,18i;1,g,s,18j;2,-7,-a,18k;1,8,i,18l;1,-3,-e,18m;h,-x,-c,18n;k,-3,-h,18o;\
8,-1,7,18p;5,2,5,18q;3,1,-6,18r;2,3,0,18s;5,3,i,18t;1,-1,3,18u;1,-2,-4,18v;2,2,-3,18w;5,-b,-f,18x;1,1,0,18y;\
2,-2,3,18z;1,0,-4,190;1,c,6,191;2,1,6,192;1,-2,-7,193;2,1,4,194;1,4,1,195;1,-1,-7,196;i,-l,0,197;c,7,d,198;\
10,-e,c,199;2,2,-3,199;2,-2,6,199;n,-b,-f,19a;k,m,u,19b;8,-4,-u,19c;8,3,l,19d;7,-f,-k,19e;5,-1,e,19f;\
3,8,f,19g;4,e,-i,19h;1,-v,4,19i;51,i,-1z,19j;2,0,-6,19j;1,-3,3,19j;1h,-2,8,19k;2,-2,-2,19k;1,1,3,19k;\
c,a,-e,19l;a,-3,-6,19m;9,0,-8,19n;3a,6,b,19o;l,0,4,19p;b,5,-f,19q;n,6,d,19r;r,7,1,19s;c,4,-h,19t;a,-8,8,19u;\
8,9,8,19v;1i,-e,v,19w;2,-1,0,19w;2,1,-2,19w;2,-1,2,19w;s,-5,0,19x;c,f,5,19y;a,-5,-m,19z;1u,-e,6,1a0;2,2,0,1a0;\
2,4,-2,1a0;z,-6,-a,1a1;i,-5,9,1a2;7,e,-b,1a3;1c,-p,n,1a4;j,-7,z,1a5;7,3,-d,1a6;6,d,-g,1a7;5,-8,4,1a8;\
5,3,c,1a9;1l,-d,-o,1aa;2,1,-1,1aa;2,-9,-1,1aa;v,d,-7,1ab;e,-a,h,1ac;b,-1,o,1ad;9,9,-f,104;7,-6,-w,1ae;\
7,-4,10,1af;4v,-e,-7,1ag;k,-1,h,1ah;5,9,-8,1ai;1n,-a,-z,1aj;2,2,1,1aj;2,-1,-3,1aj;2,4,-1,1aj;2,-3,-4,1aj;\
n,5,-l,1ak;d,-n,8,1al;c,c,4,1am;7,f,5,1an;4,-k,p,b6;a,g,-8,1ao;3,-b,-a,1ap;3,-f,-2,1aq;3,o,o,1ar;5,5,-9,1as;\
3x,a,-1b,1at;2,-1,0,1at;1,1,0,1at;1,3,5,1at;1,-1,3,1at;17,-8,-g,1au;j,-4,d,1av;i,7,9,1aw;d,8,-t,1ax;e,-6,-1,1ay;\
7,-d,a,1az;49,p,l,1b0;2,-1,2,1b0;1,-1,2,1b0;2,3,1,1b0;2,0,-2,1b0;2,2,-1,1b0;2,-1,-3,1b0;2,-1,-1,1b0;2,-2,1,1b0;\
2,2,1,1b0;s,-4,-2,1b0;2,-2,-4,1b0;a,0,8,1b0;u,-2,3,1b0;a,8,-5,1b0;k,-2,6,1b0;a,6,1,1b0;a,-4,-7,1b0;j,-d,9,1b1;\
h,e,-1b,1b2;f,2,l,1b3;d,-6,4,jn;a,-5,q,1b4;5,6,4,1b5;6,7,-s,1b6;5,2,-c,1b7;80,-26,3b,1b8;2,0,-3,1b8;2,-1,1,1b8;\
2,-1,6,1b8;2,2,-1,1b8;2,2,-3,1b8;1,0,-4,1b8;2,-2,0,1b8;1,0,-3,1b8;1,0,8,1b8;2,-3,-3,1b8;26,-g,8,1b9;d,c,-e,1ba;\
8,a,c,1bb;d,1,-5,1bc;7,-9,5,1bd;7,1,9,1be;6,3,-5,1bf;4,-2,-u,1bg;7,-2,l,1bh;4,-9,-b,1bi;5,-6,t,1bj;3,p,-10,1bk;\
3,-2,8,1bl;3,-e,4,1bm;3,5,r,1bn;4,-6,-l,1bo;3,3,-h,1bp;3,0,-6,1bq;3,2,-8,1br;3,f,u,1bs;3,-7,-d,1bt;3,-c,o,1bu;\
3,-c,-4,1bv;3,-4,6,1bw;1,c,-8,1bx;2,f,f,1by;h,a,-2,1bz;9,-7,-2,1c0;4,e,-2,1c1;a,1,-m,1c2;7,-6,d,1c3;3,-3,-c,1c4;\
6,n,5,1c5;3,-7,-3,1c6;5,-c,-1,1c7;3,5,-d,18a;3,8,t,1c8;f,-9,-16,1c9;h,-3,-u,1ca;3,b,13,1cb;5,6,-k,1cc;\
f,-p,-3,1cd;c,-5,g,1ce;5,8,-5,1cf;3,8,-b,1cg;3,-h,-6,1ch;2,a,o,1ci;i,-e,-w,1cj;b,2,-p,1ck;5,-9,18,1cl;\
3,-3,-h,1cm;3,j,-9,1cn;i,-p,w,1co;c,4,-3,1cp;b,-3,j,1cq;g,-a,c,1cr;6,3,-i,1cs;5,8,k,1ct;3,-4,-7,1cu;3,-c,e,1cv;\
3,7,-v,1cw;3,-5,4,1cx;e,-7,0,1cy;8,4,a,1cz;5,-a,3,pw;2,-2,-f,1d0;2,a,-d,1d1;2,5,8,1d2;1,-j,o,1d3;4,2,-b,1d4;\
2,8,h,1d5;b2,-b,-1x,1d6;2,1,2,1d6;2,1,-3,1d6;2,-4,1,1d6;n,s,2,1d7;9,-t,-k,1d8;5,-2,-8,1d9;3,f,m,1da;2,-h,e,1db;\
3,s,-l,1dc;3,-g,d,1dd;3,1,-8,1de;2,-b,0,1df;3,p,5,1dg;3,-r,-c,1dh;2,17,h,1di;4,-d,-c,1dj;2,6,p,1dk;2,-13,-n,1dl;\
2,x,r,1dm;2,-2,-12,1dn;1,-5,d,1do;2,1,f,1dp;2p,-6,-y,1dq;g,-7,2,1dr;4,5,-9,1ds;3,-4,2,1dt;l,-3,1h,1du;\
e,1,-8,1dv;5,2,j,1dw;3,3,-k,1dx;3,9,5,1dy;2,-h,-5,1dz;1,e,1,1e0;h,-z,3,1e1;a,e,4,1e2;6,-j,-1,1e3;4,9,6,1e4;\
2,-5,e,1e5;2,c,-e,1e6;1p,-c,-12,1e7;2,-1,-2,1e7;2,0,6,1e7;2,5,-1,1e7;2,-4,-5,1e7;c,-b,o,1e8;5,5,-j,1e9;\
3,9,8,1ea;5,-9,4,1eb;5,-2,-f,1ec;7,c,-2,1ed;5,-8,0,xx;4,8,-5,1ee;3,-2,n,1ef;5,-2,-k,1eg;5,7,7,1eh;3,1,3,1c0;\
3,-b,5,1ei;3,d,8,p;3,0,-3,1ej;15,-p,-g,1ek;6,3,6,1el;3,-3,1,1em;1l,e,-m,1en;2,-2,-1,1en;1,0,-1,1en;1,0,0,1en;\
1,0,0,1en;1,0,0,1en;1,0,0,1en;1,0,0,1en;1,0,0,1en;1,0,0,1en;k,-1,-9,1eo;8,5,5,1ep;5,-9,-7,1eq;6,2,j,1er;\
5,8,-k,1es;3,-2,j,1et;5,-3,-l,1eu;3,-6,b,1ev;3,i,2,1ew;3,-p,3,1ex;2,s,-7,1ey;y,4,-g,1ez;1,-1,-1,1ez;1,0,0,1ez;\
1,0,0,1ez;1,0,0,1ez;1,0,0,1ez;1,0,0,1ez;1,0,0,1ez;i,1,-7,1f0;5,7,f,1f1;3,2,-4,1f2;3,-2,a,1f3;q,-d,-c,1f4;\
8,-6,0,1f5;3,8,8,1f6;3,-7,-k,1f7;5,2,f,1f8;3,4,-e,1f9;1,5,n,1fa;d,-q,-g,1fb;8,-5,c,1fc;3,8,-b,1fd;2,5,-b,1fe;\
2,-c,d,1ff;3,7,-a,1fg;6m,4,45,1fh;2,2,0,1fh;2,-1,-4,1fh;2,-3,5,1fh;19,f,8,1fi;5,-e,-5,1fj;7,2,-1,1fk;\
3,-e,-e,1fl;7,p,-1,1fm;5,-f,18,1fn;4,-7,-12,1fo;5,5,8,1fp;5,-5,l,1fq;3,w,-b,1fr;5,-i,-q,1fs;5,5,1c,1ft;\
3,-5,-i,1fu;3,-j,-g,1fv;3,u,4,1fw;3,-j,-o,1fx;3,-5,v,1fy;3,8,1,1fz;3,-5,7,1g0;3,s,-k,1g1;1,-e,i,1g2;2,9,5,1g3;\
a,p,-a,1g4;k,3,-7,1g5;6,7,l,1g6;3,-c,4,1g7;3,8,-v,1g8;3,-1,q,1g9;3,-7,-8,1ga;2,9,1,1gb;w,-f,-c,1gc;f,-1,p,1gd;\
3,-3,-1,1ge;3,-5,-12,1gf;3,3,-3,1gg;2,-1,s,1gh;3,3,-12,1gi;2,-3,q,1gj;2,-2,h,1gk;2,d,-z,1gl;1,-f,-3,1gm;\
2,a,z,1gn;f,-d,-1o,1go;e,-7,3,1gp;2,9,-k,1gq;3,-3,11,1gr;2,-9,-u,1gs;1,c,1,1gt;3,-6,4,1gu;c,-7,i,1gv;\
e,-f,-6,1gw;3,5,5,1gx;6,8,c,1gy;3,0,-6,1gz;2,-4,-h,1h0;c,-l,u,1h1;a,-6,4,1h2;5,0,-g,1h3;3,c,-6,1h4;5,10,1t,1h5;\
a,3,-7,1h6;5,-c,-1,1h7;e,c,s,1h8;f,0,a,1h9;4,-g,-m,1ha;4,e,h,1hb;1,-4,-f,1hc;3,8,-3,1hd;6,-d,2,1he;3,d,3,1h8;\
gs,1y,-n,1hf;2,1,-1,1hf;2,1,0,1hf;2,-3,0,1hf;2,0,-3,1hf;2,-2,5,1hf;2,2,-2,1hf;u,-2,x,1hg;5,8,-y,1hh;4,-9,-2,1hi;\
3,-2,-g,1hj;3,-1,t,1hk;3,-5,-b,gw;3,d,k,1hl;3,3,-11,1hm;f,d,p,1hn;g,-5,-10,1ho;6,-3,u,1hp;5,2,-b,1hq;\
5,5,4,1hr;5,-2,n,1hs;3,-4,-1h,1ht;3,1,1v,1hu;2,1,-7,1hv;e,-x,-v,1hw;1,0,1,1hw;1,0,0,1hw;1,0,0,1hw;1,0,0,1hw;\
1,0,0,1hw;h,-d,-f,1hx;7,7,p,1hy;5,-1,-j,1hz;2,c,a,1i0;k,-k,h,1i1;7,4,2,1i2;5,-4,a,1i3;3,-4,-n,1i4;3,1,6,1i5;\
3,5,-7,1i6;3,-j,o,1i7;3,7,-a,1i8;1,f,-f,1i9;2,-a,k,1ia;9,j,3,1ib;a,2,-c,1ic;9,4,u,1id;c,7,2,1ie;6,7,8,1if;\
6,-k,-c,1ig;4,5,f,1ih;4,-a,-k,1ii;1h,13,4,1ij;j,-3,h,1ik;3,-4,-q,1il;7,1,z,1im;3,b,-4,1in;1,-d,a,1io;\
2,5,-3,1ip;2,0,4,1iq;1z,a,-12,1ir;j,7,-3,1is;z,2,-z,1it;7,5,g,1iu;5,-7,-y,1iv;3,0,y,1iw;e,3,-1m,1ix;g,e,6,1iy;\
1,2,6,1b3;7,-c,6,1iz;5,4,7,1j0;1,6,-9,1j1;2,-2,1,1j2;4,-9,-d,1j3;1,4,6,1j4;2,2,3,1j5;1,-4,-1,1j6;4,3,-i,1j7;\
2,-3,4,1j8;m,-a,-5,1j9;h,-b,-1,1ja;3,5,4,1jb;5,b,-j,1jc;1,-h,h,1jd;2,7,1,1je;b5,1h,34,1jf;2,0,2,1jf;2,2,4,1jf;\
2,0,-4,1jf;2,2,3,1jf;2,3,-9,1jf;2,-3,2,1jf;2,-2,1,1jf;2,-1,2,1jf;2,-1,-3,1jf;2,-1,-1,1jf;2,-3,1,1jf;2,1,3,1jf;\
2,1,3,1jf;s,1,q,1jg;5,1,-1a,1jh;3,-1,t,1ji;3,8,2,1jj;5,-k,a,1jk;3,7,-9,1jl;3,d,-t,1jm;3,2,6,1jn;1b,-l,-a,1jo;\
2,0,-5,1jo;1,-1,6,1jo;a,4,7,1jo;k,-b,-4,1jo;9,e,-8,1jp;3,-c,-8,1jq;1,6,-1,17n;2,-6,6,1jr;1,-3,5,1js;2,2,-8,1jt;\
2,-3,2,1ju;l,c,t,1jv;2,1,-1,1jv;2,-3,0,1jv;8,-5,-1,1jw;3,-6,0,1jx;4,8,d,1jy;2,4,-6,1jz;1,-8,7,1k0;2,4,-9,1k1;\
1,-4,f,1k2;2,2,-4,1k3;2,4,-6,1k4;l,a,11,1k5;e,-9,-4,1k6;4,g,0,1k7;4,-d,5,1k8;1,5,-b,1k9;2,-2,-3,1ka;1,5,3,1kb;\
2,-7,1,1kc;1,1,2,1kd;2,-b,-4,1ke;1,-1,-4,1kf;2,1,-4,1kg;1,3,5,1kh;2,-2,6,1ki;1,3,-1,1kj;1g,u,-e,1kk;2,0,-6,1kk;\
2,-2,3,1kk;2,-2,8,1kk;2,4,-1,1kk;a,-1,c,1kl;1,-2,6,1km;2,3,-9,1kn;1,2,4,1ko;2,-7,-3,1kp;1,n,2,1kq;2,-6,-9,1kr;\
1,3,-5,1ks;2,-4,9,1kt;1,-4,0,1ku;2,3,-9,1kv;1,6,8,1kw;2,-6,-b,1kx;1,-2,0,1ky;2,-3,-3,1kz;7,e,y,1l0;3,7,-8,1l1;\
t,-k,-19,1l2;6,4,8,1l3;3,-e,-9,1l4;1,0,-9,1l5;2,0,-5,1l6;1,4,d,1l7;2,-5,-1,1l8;3,a,-h,1l9;3,6,2,1la;3,-9,6,1lb;\
1,-2,-3,1lc;4,0,m,1ld;3,1,-4,1le;1,0,-7,1lf;2,-2,8,1lg;1,5,d,1lh;2,4,0,1li;1,-3,-4,1lj;2,8,-g,1lk;29,-1r,-a,1ll;\
2,-1,4,1ll;2,1,-6,1ll;n,-2,g,1lm;b,-9,-m,1ln;7,b,5,1lo;5,3,h,1ll;a,-m,5,1lp;4,t,-i,1lq;3,-k,1,1ln;2,1,-g,1lr;\
e,6,-a,1ls;6,a,7,1lt;2j,-9,29,1lu;2,3,-8,1lv;6,-5,j,1lw;1,-1,-7,1lx;6,c,-13,1ly;1,1,j,1lz;2,0,b,1m0;h,-c,-j,1m1;\
g,1,-b,1m2;4,-g,3,1m3;2,-6,-2,1m3;2,9,-6,1m1;a,1,r,1m4;6,9,4,1m5;4,-i,-d,1m3;5p,18,27,1m6;2,3,2,1m6;2,-2,-3,1m6;\
2,0,-2,1m6;2,-2,0,1m6;2,2,2,1m6;2,-5,-3,1m6;2,5,3,1m6;2,-5,0,1m6;2,1,4,1m6;2,7,-3,1m6;2,2,2,1m6;2,-2,-3,1m6;\
2,0,-4,1m6;y,-a,-g,1m7;3,8,3,1m8;4,-c,a,1m9;4,c,l,1ma;4,5,-g,1mb;12,-h,c,1mc;1,0,0,1mc;3,-5,-1,1md;j,-8,f,1me;\
5,h,-3,1mf;4,-9,1,1mg;c,0,p,1mh;3,2,-2,1mh;f,a,-2,1mi;9,i,-j,1mj;3,-6,5,1mi;g,i,s,1mk;a,-1,-h,1ml;2,a,6,1mm;\
7,-o,-1d,1mn;e,6,-g,1mo;3,-7,-h,1mp;2,9,d,1mq;b,-1,-t,1mr;3,8,8,1mq;6,-p,6,1ms;m,-9,-5,1mt;6,4,-d,1mu;\
4,-e,e,1mv;l,-c,12,1mw;h,a,-a,1mx;4,-d,d,1my;4,8,3,1mw;1,-3,-b,1mz;2,3,1,1mw;2,7,-f,1n0;1x,1b,19,1n1;\
7,u,p,1n2;f,b,-1,1n3;11,-m,-m,1n4;3,1,-e,1n5;b,-5,n,1n6;6,d,-2,1n7;3,-d,-q,1n8;7,l,-3,1n9;9,d,5,1na;4,-3,-m,1nb;\
5,-j,-5,1nc;4,-2,f,1n8;1,-4,-1,1n8;9,-9,-h,1nd;8,-b,-14,1ne;3,7,j,1nd;fl,-3k,-c7,1nf;1,1,0,1nf;1,-1,-1,1nf;\
1,0,-1,1nf;2,0,1,1nf;2,0,0,1nf;2,-1,-2,1nf;2,-1,0,1nf;2,0,1,1nf;2,1,2,1nf;2,0,2,1nf;2,-1,3,1nf;2,2,-1,1nf;\
2,0,-2,1nf;2,1,1,1nf;2,1,0,1nf;2,-2,-5,1nf;6d,4,1,1nf;2,-1,3,1nf;2,2,0,1nf;2,0,-6,1nf;2,-2,4,1nf;1,-1,-1,1nf;\
2,-2,-1,1nf;a,b,-1,1nf;1k,-b,1,1nf;2,2,-3,1nf;2,-1,-3,1nf;14,-6,c,1nf;2,3,0,1nf;2,-6,4,1nf;2,0,3,1nf;\
2,3,-2,1nf;2,1,-2,1nf;q,5,0,1nf;2,-1,-9,1nf;2,4,c,1nf;12,-1,-k,1ng;1,5,-2,1ng;2,-3,-2,1ng;t,-5,q,1nh;\
m,-5,2,1ni;2,-1,1,1ni;1,2,1,1ni;14,-7,0,1nj;p,-1,-5,1nk;x,f,8,1nl;1k,4,-d,1nm;2,1,0,1nm;2,0,1,1nm;1,0,-1,1nm;\
2,4,0,1nm;4w,-e,-15,1nn;2,0,-1,1nn;2,-1,2,1nn;1,3,3,1nn;2,-2,-9,1nn;1,-2,1,1nn;2s,2,3,1nn;a,-3,-9,1nn;\
a,-3,7,1nn;a,-1,3,1nn;11,4,0,1nn;2,-2,3,1nn;1,1,-5,1nn;2n,g,-j,1no;i,-d,s,1np;b,-9,-1,1nq;3,c,-n,1gp;\
6,-1,-9,1nr;7,3,0,16o;29,-4,1f,1ns;2,2,-3,1ns;2,-4,2,1ns;2,-1,0,1ns;2,-1,7,1ns;1,0,-2,1ns;1,4,-5,1ns;\
2,0,0,1ns;17,-b,-7,1nt;1,4,1,1nt;1,-5,-4,1nt;m,2,q,1nu;1,-1,-3,1nu;1,4,0,1nu;1,-2,-3,1nu;m,c,-g,1nv;5,-k,6,1nw;\
4y,n,-t,1nx;1,-1,-1,1nx;1,4,1,1nx;2,-4,-1,1nx;1p,-h,-6,1ny;o,-2,-9,1nz;8,8,5,1o0;5,-4,-d,1o1;72,g,2s,1o2;\
2,0,-2,1o2;2,0,2,1o2;2,2,1,1o2;2,-1,2,1o2;2,0,-5,1o2;2,-2,-3,1o2;2,0,2,1o2;2,-1,5,1o2;4c,3,3,1o2;2,0,2,1o2;\
2,4,3,1o2;2,-2,-6,1o2;2,-2,-1,1o2;2,-1,-1,1o2;2,-2,4,1o2;2,3,-3,1o2;12,-3,-c,1o2;2,-2,0,1o2;k,0,8,1o2;\
k,1,6,1o2;k,4,4,1o2;a,0,-6,1o2;26,-7,i,1o3;c,8,-w,1o4;a,-d,u,1o5;1e,i,-v,1o6;2,1,3,1o6;2,-4,3,1o6;2,5,4,1o6;\
o,-2,-g,1o7;20,-g,c,1o8;2,2,-1,1o8;2,-1,-1,1o8;2,-3,-1,1o8;2,1,4,1o8;12,0,-a,1o8;2,0,2,1o8;k,2,3,1o8;\
1q,1,-4,1o9;i,-8,1,1oa;1i,7,h,1ob;2,0,2,1ob;2,0,-4,1ob;2,0,3,1ob;12,0,6,1ob;2,4,-2,1ob;u,-8,-2,1oc;xb,11,o,1od;\
7,0,2,1od;2,0,-2,1od;2,-1,1,1od;2,0,3,1od;2,2,2,1od;2,1,-4,1od;2,-1,-4,1od;2,-2,-3,1od;24,-2,3,1od;2,-4,1,1od;\
2,1,1,1od;y,3,4,1od;2,-2,-2,1od;2,1,4,1od;2,2,2,1od;i,1,1,1od;2,2,-8,1od;k,1,8,1od;a,0,5,1od;9,2,-6,1od;\
1,-3,-7,1od;a,4,0,1od;i,-4,0,1od;2,5,-8,1od;a,-4,2,1od;a,0,-4,1od;9,-3,-3,1od;40,b,i,1oe;2,1,0,1oe;2,-2,-5,1oe;\
13,-5,-f,1of;2,0,0,1of;2,0,0,1of;2,0,0,1of;16,-1,-a,1og;2,-1,-1,1og;2,2,1,1og;1,0,0,1og;1,0,-1,1og;k,-2,-5,1og;\
2,2,6,1og;1,-2,-5,1og;1,1,0,1og;3q,-6,5,1oh;2,-1,3,1oh;2,2,0,1oh;2,-1,-6,1oh;2,-3,1,1oh;2,-2,4,1oh;2,2,0,1oh;\
2,3,-2,1oh;2,-2,2,1oh;2,6,3,1oh;2,0,-6,1oh;2,-2,-2,1oh;1l,-2,-4,1oh;1,-2,-1,1oh;2,1,2,1oh;a,-4,-1,1oh;\
d,4,g,1oh;2,2,0,1oh;6h,-4,-u,1oi;1,0,0,1oi;2,-2,1,1oi;1,0,-2,1oi;2,-2,-1,1oi;1,1,4,1oi;2,2,1,1oi;2,1,0,1oi;\
1,1,0,1oi;2,1,-2,1oi;2,-1,-5,1oi;1,-1,5,1oi;1,0,-5,1oi;2,-1,2,1oi;2,-2,-2,1oi;1y,-5,-2,1oi;k,1,7,1oi;\
i,1,6,1oi;2,6,-6,1oi;h,0,6,1oi;1,0,-6,1oi;2,0,0,1oi;a,-3,a,1oi;i,4,-4,1oi;2,2,-1,1oi;h,0,-6,1oi;1,2,4,1oi;\
2,0,-4,1oi;q,-3,-6,1oi;1,1,2,1oi;1,1,-3,1oi;2,-2,-2,1oi;31,-4,-4,1oj;2,-1,1,1oj;2,2,7,1oj;1,0,-6,1oj;\
2,2,-1,1oj;1,-1,-3,1oj;2,-2,-4,1oj;1,-1,4,1oj;2,-2,2,1oj;18,0,u,1ok;2,0,-1,1ok;2,0,0,1ok;k,-5,7,1ol;30,q,-4,1om;\
2,-1,-1,1om;2,2,1,1om;2,-4,2,1om;2,2,0,1om;y,0,-8,1on;2,0,-4,1on;a,6,p,1oo;a,7,-i,1op;a,-b,n,1oq;8,2,-e,1or;\
t,1,-i,1os;2,1,3,1os;2,1,2,1os;2z,-g,-3,1ot;2,1,-3,1ot;2,0,-1,1ot;1,-3,2,1ot;2,1,3,1ot;2,2,1,1ot;1,1,-1,1ot;\
2,3,-3,1ot;1,1,4,1ot;2,1,-6,1ot;2,3,-1,1ot;1,-4,0,1ot;2,-4,-3,1ot;1t,4,-4,1ou;2,1,-1,1ou;2,-2,3,1ou;25,-9,-e,1ov;\
2,1,2,1ov;2,0,-4,1ov;1w,2,5,1ov;2,-3,-4,1ov;q,6,0,1ov;2,1,-4,1ov;2,-2,2,1ov;2f,0,a,1ow;2,1,4,1ow;2,-1,-5,1ow;\
2,0,-1,1ow;2,9,1,1ow;12,5,5,1ox;2,2,-1,1ox;2,6,5,1ox;13,a,-f,1oy;h,5,d,1oz;6,-c,-e,1p0;6,g,2,1p1;5,-a,6,1p2;\
10,-1,-w,1p3;2,2,1,1p3;2,1,-2,1p3;f,-1,a,1p4;5,-1,-o,1p5;r,1,-l,1p6;d,-3,f,1p7;o,-e,m,1p8;2,-1,6,1p8;\
2,2,-a,1p8;c,5,1,1p9;a,-7,-e,1pa;5,2,16,1pb;5,-a,-z,1pc;g,-2,m,1pd;2,2,1,1pd;2,-1,1,1pd;n,6,-b,1pe;7,2,d,1pf;\
de,-m,-1,1pg;2,-1,-1,1pg;2,-2,1,1pg;2,2,3,1pg;1,1,-1,1pg;1,1,-5,1pg;1o,2,-1,1pg;i,1,4,1pg;1,-4,-2,1pg;\
1,5,-2,1pg;r,1,4,1pg;1,2,3,1pg;2,-1,-5,1pg;9,4,-5,1pg;1,-1,5,1pg;j,-8,-6,1pg;1,-2,6,1pg;r,-2,-3,1pg;2,0,-2,1pg;\
1,-2,1,1pg;a,0,-5,1pg;a,-1,9,1pg;a,-2,-3,1pg;a,0,6,1pg;a,3,2,1pg;4i,6,-g,1ph;2,0,3,1ph;2,0,-2,1ph;2,0,0,1ph;\
s,5,-a,1pi;k,5,5,1pj;b,-a,-5,1pk;3,2,-8,1pl;o,w,-x,1pm;d,-5,f,1pn;5,3,-c,1po;8,1,-f,1pp;f,-a,e,1pq;f,-1,b,1pr;\
j,-f,5,1ps;f,6,-8,1pt;1,0,1,1pt;1,0,0,1pt;1,0,0,1pt;1,0,0,1pt;b,-e,2,1pu;9,1,a,1pv;5,i,-h,1pw;9,-a,n,1px;\
4,8,-5,1py;4,-l,-9,1pz;3l,-7,r,1q0;1,0,1,1q0;1,1,3,1q0;2,-1,-3,1q0;1,2,-2,1q0;1,-5,-5,1q0;1,3,8,1q0;2,-3,1,1q0;\
2,3,3,1q0;k,3,2,1q0;a,2,-d,1q0;12,-c,4,1q1;t,a,-d,1q2;c,-4,7,1q3;b,2,-f,1q4;5y,1q,3l,1q5;2,1,0,1q5;2,2,2,1q5;\
2,-2,-4,1q5;2,-2,1,1q5;2,-2,1,1q5;2,3,0,1q5;2,4,6,1q5;2,-1,-8,1q5;2,-4,-7,1q5;2,-3,3,1q5;2,-2,7,1q5;2,2,7,1q5;\
1s,3,s,1q6;i,-c,-1z,1q7;j,q,v,1q8;e,8,-6,1q9;9,-j,p,1qa;a,-5,-17,1qb;7,-7,d,1qc;9,-6,q,1qd;7,6,5,1qe;\
5,c,-11,1qf;7,1,1q,1qg;5,6,-1l,1qh;5,-1,11,1qi;5,-b,1,1qj;5,f,-11,1qk;5,-f,1r,1ql;5,d,-23,1qm;3,b,r,1qn;\
1o,c,-j,1qo;2,-1,-1,1qo;1,-1,1,1qo;n,3,-s,1qp;a,2,6,1qq;c,-2,10,1qr;3,a,-9,1qs;5,-g,-c,im;3,g,-7,1qt;\
5,-j,2,1qu;3,h,s,1qv;3,-5,-h,1qw;s,c,-12,1qx;2,-4,3,1qx;2,4,3,1qx;y,-u,n,1qy;y,5,-u,1qz;8,1,f,1r0;5,-d,c,1r1;\
7,4,-l,1r2;5,-2,d,1r3;5,4,-2,1r4;o,-k,-4,1r5;u,f,-k,1r6;8,-5,-e,1r7;c,-5,9,1r8;9,-4,8,1r9;8,7,m,1ra;7,-4,7,1rb;\
7,-f,-q,1rc;5,k,7,1rd;9b,o,2n,1re;2,1,-a,1re;2,-1,6,1re;2,-2,3,1re;2,-1,2,1re;2,3,1,1re;2,2,2,1re;2,-2,-4,1re;\
2,3,-4,1re;y,-a,3,1rf;a,f,-2,1rg;9,-c,f,1rh;9,9,o,1ri;b,5,-9,1rj;7,-g,-14,1rk;6,-5,n,1rl;3,j,8,1rm;7,-k,-j,1rn;\
5,f,9,1ro;5,-k,-5,1rp;5,2,c,1rq;4,c,-o,1rr;9,-c,l,1rs;5,-4,-h,1rt;2x,c,y,1ru;2,0,1,1ru;2,0,0,1ru;s,15,2,1rv;\
l,c,-8,1rw;g,-7,-6,1rx;8,-e,-3,1ry;5,k,y,1rz;7,-6,-16,1s0;6,-b,1a,1s1;5,o,-f,1s2;5,4,-b,1s3;5,-v,-p,1s4;\
5,7,f,1s5;9,-c,g,1s6;3,b,-q,1s7;2,4,12,1s8;3,c,-u,1s9;1,-9,n,1sa;2,-c,-8,1sb;i,-r,-1s,1sc;2,1,2,1sc;d,5,f,1sd;\
5,0,-a,1se;7,-4,e,1sf;5,9,-k,1sg;g,-i,e,1sh;b,-4,c,1si;9,7,-h,1sj;4,-9,-6,1sk;g,s,m,1sl;c,g,-d,1sm;7,-5,-g,1sn;\
2,-7,g,im;7,a,b,1so;1,-5,0,1sp;2,8,5,1sq;1,-a,2,1sr;2,-5,-r,1ss;b,p,k,1st;e,6,-j,1su;2,-e,-2,1sv;6,a,i,1sw;\
3,-7,6,1sx;2,5,-g,1sy;1,-6,4,1sz;n,n,j,1t0;k,a,-3,1t1;4,-c,d,1t2;3,-4,-s,1t3;4,3,p,1t4;4,3,-f,1t5;3,0,-j,1t6;\
h,-g,-1d,1t7;h,a,-b,1t8;7,-c,u,1t9;4,-7,-l,1ta;7,o,r,1tb;6,1,f,1tc;5,4,-11,1td;5,-n,-l,1te;3,1,1c,1tf;\
4,8,-2,1tg;3,2,-b,1th;2,8,-j,1ti;t,-y,4,1tj;1,1,2,1tj;2,0,-1,1tj;d,9,-1c,1tk;4,-9,g,1tl;4,-4,1g,1tm;3,4,-13,1tn;\
3,5,15,1sh;5,-9,-1t,1to;1,c,1f,1tp;2,-2,-19,1tq;1,-7,-f,1tr;2,2,5,1ts;7p,-4d,-m,1tt;1,-2,3,1tt;2,3,2,1tt;\
14,-a,6,1tu;1,3,-6,1tu;1,-2,1,1tu;a,b,-c,1tv;8,-5,0,1tw;11,-3,o,1tx;x,9,0,1ty;1q,-h,a,1tz;x,4,-4,1u0;\
k,-6,-8,1u1;f,2,i,1u2;7q,b,-2,1u3;1,1,1,1u3;2,0,-1,1u3;2,-1,-1,1u3;2,-1,-1,1u3;2,0,2,1u3;1,-1,0,1u3;1,0,1,1u3;\
1,2,2,1u3;1i,2,-3,1u3;2,3,1,1u3;2,0,-3,1u3;2,-1,-1,1u3;q,4,-5,1u3;2,-2,1,1u3;2,5,0,1u3;1i,-a,5,1u3;2,0,-2,1u3;\
2,2,-1,1u3;2,0,-3,1u3;t,-5,-1,1u3;1,3,-3,1u3;20,-2,9,1u3;2,1,-4,1u3;2,-2,2,1u3;2,-1,1,1u3;2,0,1,1u3;t,-1,4,1u3;\
1,0,-2,1u3;r,-2,5,1u3;1,-2,-4,1u3;2,2,7,1u3;1q,b,-2,1u3;2,-2,1,1u3;2,-2,0,1u3;2,2,3,1u3;2,2,1,1u3;y,-5,-3,1u3;\
2,-2,-2,1u3;2,0,9,1u3;2,2,-2,1u3;y,-8,-3,1u3;2,2,4,1u3;2,-1,3,1u3;2,4,-7,1u3;66,f,-8,1u4;2,-3,3,1u4;2,0,6,1u4;\
2,2,1,1u4;2,2,-6,1u4;2,-2,2,1u4;i,3,9,1u5;s,-d,0,1u6;2,2,7,1u6;10,2,-5,1u6;2,2,-2,1u6;2,-2,0,1u6;m,-6,h,1u7;\
c,-3,-a,1u8;c,f,9,1u9;4,-2,-f,1ua;q,-f,1e,1ub;p,-9,-5,1uc;a,e,7,1ud;8,-3,-a,1ue;9,-3,j,1uf;1,3,8,1ug;\
19,b,-o,1uh;2,-1,0,1uh;2,3,-2,1uh;r,-8,0,1ui;e,h,-f,1uj;e,-9,q,1uk;7,5,-d,1ul;1l,-9,-c,1um;n,3,-3,1un;\
7l,-o,-3l,1uo;2,-1,-1,1uo;2,-1,1,1uo;2,2,2,1uo;2,1,-1,1uo;2,1,-4,1uo;2,-5,-1,1uo;2,-3,a,1uo;2,4,-1,1uo;\
2,2,2,1uo;1i,9,-7,1up;c,-5,4,1uq;6,-m,h,1ur;4,-5,-6,1us;3,a,-4,1ut;1r,d,2,1uu;1,-5,-1,1uv;1,1,8,1uv;p,8,-2,1uw;\
2s,-2,l,1ux;2,1,2,1ux;2,2,-4,1ux;2,-4,1,1ux;h,-4,2,1uy;7,7,-e,1uz;3,6,c,1v0;3,-j,1,1v1;3,c,g,1v2;3,-8,-4,1v3;\
2,-1,-n,1v4;3,-8,a,1v5;3,j,5,1v6;t,9,-g,1v7;d,6,-9,1v8;4,3,f,1v9;c,-b,-e,1va;2,-6,8,1vb;i,4,-k,1vc;m,3,3,1vd;\
c,6,-7,1ve;e,9,-8,1vf;6,-e,8,1vg;7,9,-g,1vh;fx,-r,36,1vi;2,-2,1,1vi;2,1,-2,1vi;2,3,-3,1vi;2,-2,0,1vi;\
2,-1,0,1vi;2,-2,-1,1vi;2,2,5,1vi;2,-2,-3,1vi;2,1,4,1vi;18,-3,6,1vi;2,1,-3,1vi;2,-2,1,1vi;2,-1,3,1vi;1a,8,-5,1vi;\
2,-3,3,1vi;2,1,2,1vi;2v,3,-j,1vj;8,-e,4,1vk;3,1,7,1vl;4,a,-8,1vm;c,-a,-7,1vn;1t,-5,s,1vo;2,-9,-6,1vp;\
1c,5,-6,1vq;f,0,e,1vr;9,-5,1,1vs;3,9,-j,1vt;4,-4,-b,1vu;1,-5,4,1vv;1,4,5,1vw;1,-1,-3,1vx;a,-f,-9,1vy;\
2,3,-4,1vz;d,1,-7,1w0;1,-6,4,1w1;5,-4,5,1w2;6,q,11,1w3;2,0,a,1f9;a,-5,-7,1w4;3,a,4,1w5;2,-4,3,1w6;5,a,3,1w7;\
5,-8,-i,1w8;5,2,k,1w9;1,2,-8,1wa;1,-6,-c,1wb;p,6,0,1wc;f,-2,0,1wd;k,8,3,1we;2a,a,-5,1wf;10,-2,-1,1wg;\
g,0,8,1wh;a,-1,h,1wi;e,7,-o,1wj;7,3,e,1wk;5,-3,d,1wl;a,3,-f,1wm;l,-5,-g,1wn;2,0,-5,1wn;2,-2,1,1wn;f,2,-9,1wo;\
k,-g,-p,1wp;2,-3,6,1wp;d,1,-f,1wq;8,-8,6,1wr;7,e,-b,1ws;4,0,r,1wt;6,5,-7,1wu;6,-l,-t,1wv;c,-1,-8,1ww;\
3,-9,-4,1wx;5,-1,l,1wy;2,6,-2,1wz;2,-a,-8,1x0;9h,-1s,9,1x1;2,2,2,1x1;1,-2,-3,1x1;1,-1,-1,1x1;1,1,1,1x1;\
1,0,0,1x1;2,a,-6,1x2;8,-2,6,1x3;2,-b,-d,1x4;1,9,8,1x5;1,2,-a,1x6;1,-7,8,1x7;2,e,e,1x8;1,-s,-1,1x9;2,6,3,1xa;\
1,5,5,1xb;1,4,-4,1xc;2,-2,2,1xd;9,-5,-h,1xe;2,-1,1,1xf;1,2,-5,1xg;6,a,n,1xh;2,2,6,1xi;1,-6,-5,1xj;2,9,-2,1xk;\
1,-6,-4,1xl;2,0,b,1xm;1,6,7,1xn;2,-4,0,1xo;1q,-6,f,1xp;2,-7,-d,1xq;8,0,-3,1xr;1,-3,e,1xs;2,9,-4,1xt;2,2,-3,1xu;\
1,-e,-e,1xv;2,0,-4,1xw;a,-4,-v,1xx;2,3,6,1xy;9,-8,0,1xz;1,6,7,1y0;2,5,-f,1y1;2,-7,c,1y2;1,8,-7,1y3;1,-5,-7,1y4;\
2,5,g,1y5;b,q,1a,1y6;2,-3,2,1y7;b,1,b,1y8;1,3,-i,1y9;2,-2,2,1ya;1,-3,-7,1yb;5,9,7,1yc;5,-g,4,1yd;1,8,-e,1ye;\
i,b,-1,1yf;2,-6,-8,1yg;5,-5,-5,1yh;1,1,a,1yi;2,8,-b,1yj;2,-5,8,1yk;1,5,-h,1yl;2,c,f,1ym;2,-4,3,1yn;1,-3,-5,1yo;\
2,-5,r,1yp;2,4,-7,1yq;1,-4,0,1yr;b,m,-i,1ys;2,1,6,1yt;6,-9,3,1yu;a,a,-q,1yv;2,-4,6,1yw;4,0,-b,1yx;2,a,6,1yy;\
2,2,3,1yz;1,5,5,1z0;5,-1,-f,1z1;1,3,2,1z2;1,-4,-4,1z3;1,-1,3,1z4;2,3,-9,1z5;6,-f,-c,1z6;2,-6,3,1z7;b,9,-e,1z8;\
2,-1,q,1z9;1,e,-c,1za;1,-p,5,1zb;2,5,-4,1zc;2,6,-m,1zd;1,-9,-5,1ze;2,0,5,1zf;f,-i,u,1zg;2,3,-4,1zh;a,-3,-b,1zi;\
1,3,q,1zj;2,b,-q,1zk;6,-3,n,1zl;2,-2,1,1zm;5,-9,5,1zn;2,-5,-4,1zo;2,-5,-g,1zp;2,2,-3,1zq;1,-2,-7,1zr;\
4,g,-b,1zr;2,-7,5,1zs;c,f,-3,1zt;2,-4,-9,1zu;bf,-5,5t,1zv;g,0,0,1zv;2,0,0,1zv;2,2,-4,1zv;2,-2,1,1zv;2,0,-3,1zv;\
2,-2,-3,1zv;1,2,9,1zv;1,-2,-3,1zv;1,-1,3,1zv;1,2,3,1zv;1,-1,-4,1zv;2f,-1,-k,1zw;e,-j,6,1zx;2,-4,-1,1zy;\
3,4,-5,1zz;2,0,d,200;7,n,c,201;6,0,-3,201;5,1,-b,202;5,-2,-4,1zw;1,-3,-1,1zw;5,-6,9,203;2,0,-6,204;1,0,-2,205;\
5,-6,m,206;2,-2,-8,207;5,4,7,208;3,-2,-n,209;2,-1,1,20a;3,4,2,20b;3,6,i,20c;2,-3,-4,20d;3,1,6,20e;34,5,-18,20f;\
2,4,-9,20g;9,4,-8,20h;2,-b,g,20i;1,1,-6,20j;5,f,-c,20k;2,1,-2,20l;3,-f,x,20m;2,-4,0,20n;5,3,-o,20o;2,-1,-3,20p;\
6,-4,f,20q;2,1,-6,20r;5,-1,b,20s;2,0,0,20t;a,a,-16,20u;2,-2,-5,20v;a,-3,-9,20w;2,-2,-5,20x;4,-1,-1,20y;\
3,-3,d,20z;1,2,-j,210;3,b,11,211;2,-5,-4,212;1,1,3,213;2,-2,-7,214;18,-c,u,215;2,1,-2,215;1,-4,8,216;\
d,7,-2,217;7,-6,-s,218;2,-7,3,219;1,7,-6,21a;2,-6,c,21b;5,a,q,21c;2,0,7,21d;5,-5,-j,215;2,-2,-6,21e;5,-8,-c,21f;\
2,1,-3,21g;1,d,i,21h;2,1,-9,21i;1,-5,-1,21j;1,1,q,21k;2,-2,0,21l;7,-1,-1d,21m;2,1,-8,9o;a,1,b,21n;1,1,-9,21o;\
2,-a,c,21p;3,f,-l,21q;2,-3,4,21r;1,-4,h,21s;2,5,-2,21t;36,-b,-k,21u;d,4,0,21v;2,0,-3,21w;7,-d,-d,21x;\
2,2,2,21y;1,-5,1,21z;6,3,k,220;2,-4,-e,221;1,-3,3,222;2,2,-6,1v5;81,24,10,223;2,2,-2,223;2,-2,-4,223;\
1,0,5,223;2,-4,-1,223;1,3,3,223;1,0,0,223;z,-5,2,224;i,4,9,225;2,-1,0,226;1,0,-3,227;l,-a,-9,228;g,j,-1,229;\
9,-2,4,22a;3,-2,1,22b;9,4,-3,22c;c,1,7,22d;1,-2,3,22e;2,5,-2,22f;c,-7,-i,22g;2,1,1,22h;f,7,l,22i;2,2,-5,22j;\
5,4,8,22k;2,1,5,22l;5,4,-7,22m;4,-15,-17,22n;1,2,6,22o;f,11,v,22p;2,0,-1,22q;5,-5,-2,22r;5,-10,-6,22s;\
2,3,-8,22t;5,-b,-5,22u;2,5,-5,22v;1,-1,i,22w;3,f,-m,22x;1,5,2,22y;4,4,0,22z;6,q,i,230;2,-4,3,231;9,1,4,232;\
1,-1,-6,233;4,-t,5,234;1,-2,3,235;1,2,-a,236;6,-d,g,237;1,f,-p,238;2,-4,-2,239;1,6,8,23a;2,6,j,23b;2,0,1,23c;\
1,-b,-7,23d;2,-3,0,23e;1,-1,-5,23f;5,-5,9,23g;2,-3,4,23h;1,-6,3,23i;6,c,6,23j;2,-1,-2,23k;b,7,f,23l;2,0,1,23m;\
7,4,-g,23n;2,2,5,23o;v,b,-3,23p;2,-3,5,1g9;2,7,7,23q;8,-1,-e,23r;2,0,3,23s;3,2,-5,23t;1,-2,0,23u;t,b,j,23v;\
2,-2,-2,23w;3,6,3,23x;8,3,-3,23y;2,0,2,23z;5,-1,a,240;2,-2,1,241;2d,-j,-1q,242;2,1,9,242;1,2,-8,242;8,-4,-2,243;\
4,9,5,244;2,0,-3,245;3,0,a,246;3,4,-5,247;1,0,-a,248;1,-3,0,249;4,7,a,24a;1,-2,1,24b;4,-8,-j,24c;1,-4,4,24d;\
r,-2,2,24e;4,-3,-4,24f;7,-1,3,24g;5,-1,-6,24h;3,3,0,24i;3,-3,9,24j;3,7,-n,24k;2,-2,6,24l;3,5,8,24m;3,-3,-5,24n;\
1w,-c,-9,24o;2,1,-a,24p;7,1,g,24q;7,1,3,24r;2,4,-b,24s;1,3,-7,24t;5,-f,j,24u;2,0,2,24v;1,-6,-5,24w;5,2,-h,24x;\
2,0,7,24y;5,-3,-j,24z;1,5,2,250;2,2,1,251;17,-e,h,252;2,1,1,253;4,2,2,254;2,-8,0,255;1,1,3,256;2,7,-f,257;\
2,-3,-2,258;1,0,-7,259;2,4,5,25a;1,0,m,25b;c,-n,-e,25c;2,1,4,25d;7,1,5,25e;6,6,-3,25f;2,1,c,25g;1,1,-h,25h;\
2,-3,-1,25i;1,2,1,25j;2,3,-a,25k;1,-3,q,25l;2,-2,-e,25m;2,5,k,25n;5n,28,1u,25o;2,-1,2,25o;2,4,0,25o;2,1,-2,25o;\
2,-8,1,25o;3z,e,-3,25p;b,-f,b,25q;g,8,5,25r;8,0,-s,25s;d,a,o,25t;j,-k,-b,25u;9,-5,8,25v;k,t,y,25w;f,-a,-9,25x;\
5,5,-8,25y;t,d,-i,25z;o,3,m,260;7,-6,-k,261;e,8,-c,262;q,-4,-7,263;n,-a,-5,264;k,-6,2,265;7,5,-a,266;\
t,-o,a,267;2,-5,4,268;h,5,-h,269;2,-1,-3,26a;9,4,i,26b;7,1,5,26c;7,-4,1,26d;5,-5,2,26e;5,c,-c,26f;5,-9,-h,26g;\
1,-3,k,26h;2,1,-7,26i;1,7,1,26j;2,-b,6,26k;1,9,-4,26l;2,-6,9,26m;1,9,-k,26n;2,-7,-b,26o;l,-6,4,26p;2,3,0,26q;\
2,-7,0,26r;d,3,d,26s;2,-1,2,26t;3,-2,-s,26u;3,6,-1,26v;1,-1,g,26w;2,-3,-a,26x;1,-4,8,26y;2,-1,-e,26z;\
1,1,z,270;2,2,-d,271;1,3,a,272;2,-5,5,273;1,3,2,274;c9,20,-1b,275;2,-6,7,275;2,5,1,275;2,-1,-4,275;2,1,0,275;\
2,3,1,275;k,-5,7,275;g,0,-d,275;2w,9,e,276;h,-e,-l,277;t,2,-2,278;f,7,5,279;d,1,5,27a;j,-b,-f,27b;7,-3,i,27c;\
35,h,-e,27d;1,1,3,27d;1,2,1,27d;1,-1,-4,27d;1,-5,-7,27d;1f,-h,11,27e;2,0,-2,27e;2,-1,4,27e;2,3,-3,27e;\
2,-5,1,27e;p,-9,2,27f;d,8,-f,27g;d,-6,9,27h;d,b,-6,27i;1l,e,h,27j;2,-1,0,27j;2,0,0,27j;2,0,-9,27j;2,-5,9,27j;\
v,7,7,27k;v,5,2,27l;2,2,-1,27l;2,-4,5,27l;k,6,-6,27m;9,2,a,27n;n,-l,-k,27o;7,3,-5,27p;m,-6,f,27q;b,7,9,27r;\
7,-5,-8,27s;v,-7,9,27t;9,-2,-6,27u;5y,1c,3,27v;2,1,-3,27v;2,-1,-3,27v;2,-2,8,27v;2,4,1,27v;2,-1,-7,27v;\
2,1,-6,27v;2,-5,-1,27v;2p,-5,-7,27w;i,3,-2,27x;7,-2,d,27y;s,g,b,27z;2,-1,2,27z;14,1,e,280;x,7,b,281;i,1,-c,282;\
9,-b,m,283;j,4,-29,284;k,-b,j,285;b,4,-g,286;8,8,f,287;7,-4,-a,288;5,-3,-e,289;o,-i,u,28a;2,2,0,28a;2,-1,5,28a;\
c,-4,-a,28b;i,5,s,28c;c,-4,4,28d;p,7,g,28e;b,0,6,28f;5,a,-5,28g;4,-6,-f,28h;5,-c,g,28i;10,i,l,28j;1,-1,1,28j;\
1,-1,-1,28j;1,1,1,28j;n,-k,-4,28k;9,h,k,28l;7,-4,-m,28m;5,-b,f,28n;7,8,-b,28o;42,-c,-10,28p;2,-3,-2,28p;\
2,1,4,28p;1q,-3,7,28p;2,-2,2,28p;n,-5,-8,28q;q,2,s,28r;h,-8,-4,28s;k,9,g,28t;k,3,h,28u;a,-3,-8,28v;g,-h,4,28w;\
9,1,i,28x;5,-a,-9,28y;9d,-2q,5,28z;2,-1,-2,28z;2,0,2,28z;1,0,1,28z;2,1,0,28z;1,-1,3,28z;2,1,-1,28z;2,1,-1,28z;\
2,1,-2,28z;2,-1,1,28z;1,-1,-1,28z;2,0,-1,28z;1,-2,-3,28z;1,0,2,28z;2,1,2,28z;1k,2,4,28z;1,0,5,28z;2,2,-1,28z;\
1,-1,-4,28z;16,1,-6,28z;2,1,2,28z;2,-1,2,28z;2,4,-1,28z;1,-1,-5,28z;1,-2,0,28z;1b,-4,1,28z;1,1,0,28z;\
1,1,-2,28z;1,-1,-1,28z;13,-5,3,28z;1,0,-5,28z;k,-4,-2,28z;19,6,c,28z;2,0,-2,28z;2,-1,1,28z;1,1,3,28z;\
ef,8,3,290;c,6,d,291;7,-3,-4,292;1,-2,-3,293;v,f,-4,294;f,-b,1,295;7,6,-7,296;3,-1,d,297;3,5,9,298;3,7,-a,299;\
3,-4,5,29a;3,-8,-a,29b;3,b,c,29c;m,-3,-f,29d;8,1,-5,29e;b,-3,-f,29f;h,-2,-4,29g;6,-2,7,29h;3,3,-f,29i;\
3,6,4,29j;1x,-g,f,29k;2,1,-1,29k;2,-2,2,29k;t,3,2,29l;8,2,-j,29m;1f,-6,d,29n;9,-5,-1,29o;d,2,-a,29p;e,0,4,29q;\
3,4,-b,29r;182,-b,10,29s;2,0,-3,29s;2,-2,2,29s;2,1,4,29s;2,0,-2,29s;2,2,2,29s;z,-9,a,29t;i,-2,-b,29u;\
m,5,2,29v;f,5,3,29w;e,-4,2,29x;1a,-8,-i,29y;12,7,2,29z;14,-4,1,2a0;j,-5,d,2a1;7,0,-h,2a2;3d,g,q,2a3;2,1,0,2a3;\
2,0,-3,2a3;2,-3,2,2a3;1,0,4,2a3;k,4,-c,2a4;9,3,9,2a5;e,-e,5,2a6;5,e,7,2a7;7,-a,-b,2a8;5,7,a,2a9;9,1,-5,2aa;\
7,-f,1,2ab;5,7,-1,2ac;5,c,0,2ad;3,2,0,2ae;3,1,8,8a;m,-3,d,2af;8,-7,-6,2ag;5,8,1,2ah;5,-4,8,2ai;5,0,-c,2aj;\
5,1,j,2ak;8,8,1,2al;c,-3,5,2am;9,5,2,2an;5,7,-7,2ao;3,-3,-2,2ap;1,-e,i,2aq;2,-6,-2,2ar;f,h,-x,2as;d,c,-a,2at;\
7,-c,-7,2au;5,l,j,2av;4,-e,-7,2aw;5,6,e,2ax;3,-6,-m,2ay;3,-a,0,2az;1,6,2,2b0;2,8,d,2b1;2,-6,8,2b2;14,-10,-6,2b3;\
2,0,-2,2b3;2,-2,3,2b3;c,d,-a,2b4;7,-h,2,2b5;6,9,d,2b6;5,-1,-3,2b7;3,7,-2,2b8;9,-n,-3,2b9;6,l,-a,2ba;5,2,-2,2bb;\
5,-7,6,2bc;7,-4,e,2bd;3,1,-e,2be;3,1,2,2bf;6,-e,7,2bg;5,o,9,2bh;1,4,-5,2bi;2,0,7,2bj;1,-4,-6,2bk;2,4,g,2bl;\
3,-l,-m,2bm;5,-4,2,2bn;1,0,4,2bo;3,4,-7,2bp;3,b,g,2bq;3,-c,-8,2br;4,-4,-e,2bs;3,b,j,2bt;1,1,3,2bu;3,-1,9,2bv;\
3,-f,-d,2bw;1,i,-b,2bx;3,3,-1,2by;1,-f,1,2bz;1,f,m,2c0;2,4,-3,2c1;1,-i,-4,2c2;2,-3,3,2c3;1,5,-4,2c4;2,b,-3,2c5;\
2,-9,b,2c6;i,-n,-a,2c7;9,a,-b,2c8;5,-1,2,2c9;5,-f,4,2ca;4,9,0,2cb;4,-1,-2,2cc;1,3,-2,2cd;2,-4,9,2ce;1,0,6,2cf;\
2,0,7,25u;1,-9,-m,2cg;2,h,9,2ch;1,-2,-2,2ci;2,-d,0,9u;1,3,-3,2cj;2,d,-7,2ck;9k,7,-1e,2cl;2,-1,0,2cl;2,1,1,2cl;\
2,3,2,2cl;2,1,-2,2cl;2,-2,-2,2cl;2,-3,0,2cl;2,-4,0,2cl;m,-1,-4,2cm;c,9,-1,2cn;b,-d,6,2co;5,9,-8,2cp;7,-3,r,2cq;\
d,-1,-d,2cr;5,1,4,2cs;8,3,1,2ct;5,-f,8,2cu;5,p,-j,2cv;5,-j,n,2cw;2,-1,-g,2cx;4,4,a,2cy;3,-4,-k,2cz;1,0,h,2d0;\
2,-1,7,2d1;2,j,-c,2d2;34,-2,-q,2d3;p,7,a,2d4;e,-g,-8,2d5;9,c,-4,2d6;3,-5,6,2d7;7,-f,-3,2d8;5,3,-2,2d9;\
5,3,0,2da;10,-d,f,2db;l,-4,2,2dc;7,1,-7,2dd;5,0,l,2de;7,9,-i,2df;3,-b,g,2dg;5,9,-f,2dh;5,-4,h,2di;5,0,-n,2dj;\
3,5,f,2dk;3,-a,i,2dl;m,3,b,2dm;9,2,1,2dn;c,6,1,2do;7,6,-1,2dp;4,-n,-3,2dq;4,n,a,2dr;3,-1,1,2ds;3,-6,-c,2dt;\
1,-g,a,2dq;2,8,-d,2du;1,-f,-1,2dq;2,3,b,2dq;1,4,-6,2dq;1b,x,-c,2dv;g,-3,8,2dw;9,a,2,2dx;7,-5,-8,2dy;7,-4,-4,2dz;\
4,4,i,2e0;3,-9,-9,2e1;6,c,-7,2e2;90,d,-1p,201;2,0,0,201;2,-1,-1,201;2,0,3,201;2,2,2,201;2,0,-4,201;2,2,-4,201;\
2,-3,2,201;2,-1,-2,201;2,-3,0,201;2,1,5,201;2,1,9,201;2,6,-4,201;p,2,-h,2e3;7,-d,m,2e4;1w,d,-s,2e5;e,2,-c,2e6;\
5,9,c,2e7;3,-5,0,2e8;e,-h,5,2e9;1,0,0,2e9;1,0,0,2e9;1,0,0,2e9;1,-2,-6,2e9;j,-3,-9,2ea;9,2,3,2eb;a,-2,-7,2ec;\
3,b,h,2ed;3,-2,-t,2ee;5,-3,z,2ef;3,0,-7,2eg;t,-5,x,2eh;b,2,1,2ei;c,5,a,2ej;b,-9,-i,2ek;6,-4,6,2el;6,6,-4,2em;\
5,2,8,2en;v,m,-m,2eo;a,7,4,2ep;7,-e,4,2eq;2,9,2,2er;k,d,-r,2es;1,0,-1,2es;1,0,0,2es;1,0,0,2es;1,0,0,2es;\
1,0,0,2es;1,0,0,2es;1,0,0,2es;2,-3,-5,2et;o,4,0,2eu;7,6,4,2ev;5,-4,b,2ew;3,-8,0,2ex;2,j,-d,2ey;5,-a,1,2ez;\
2,-3,g,2f0;5,-3,-1,2f1;3,a,-3,2f2;4,-b,c,2f3;2,h,-f,2f4;3,-n,-6,2f5;1,8,-8,2f6;2,-1,2,2f7;1,e,5,2f8;2,-h,0,2f9;\
2i,-o,14,2fa;15,5,c,2fb;j,0,-c,2fc;g,-6,3,2fd;h,6,2,2fe;5,0,-b,2ff;7,1,e,2fg;6,-7,-6,2fh;5,4,2,2fi;8,1,4,2fj;\
2e,-3,1,28z;2,-1,-4,28z;2,1,a,28z;1,0,-3,28z;2,2,0,28z;4v,-2f,-4d,2fk;2,-1,-2,2fk;2,0,-1,2fk;2,-3,0,2fk;\
2,0,5,2fk;2,2,-1,2fk;2,0,-1,2fk;2,4,3,2fk;1,-4,-3,2fk;1,0,0,2fk;1,0,0,2fk;1,0,0,2fk;1,-3,7,2fk;1,3,-7,2fk;\
1,0,0,2fk;1,0,0,2fk;3o,b,-7,2fl;6,-i,b,2fm;9,e,3,2fn;7,2,-2,2fo;5,-2,-c,2fp;7,3,h,2fq;y,-8,-o,2fr;d,4,3,2fs;\
6,-9,-5,2ft;7,8,-4,2fu;r,0,w,2fv;d,-a,5,2fw;p,f,h,2fx;g,-9,-8,2fy;a,b,0,2fz;3,-k,-6,2g0;6,d,3,2g1;n,-3,e,2g2;\
2,-2,8,2g3;d,2,-2,2g4;3,-6,-5,2g5;1,c,5,2g6;2,-8,4,2g7;1,-5,3,2g8;2,9,3,2g9;1,1,-2,2ga;2,-5,-1,2gb;t,b,-w,25u;\
1,0,4,25u;1,3,-4,25u;h,0,-d,2gc;7,3,b,2gd;7,0,-j,2ge;7,-3,g,2gf;5,-5,0,2gg;6,3,-8,2gh;h,c,c,2gi;e,e,-k,2gj;\
5,-3,b,2gk;4,-3,h,2gl;7,-7,-l,2gm;4,4,a,2gn;6,-7,-8,2go;3,6,2,2gp;e,-7,-18,2gq;g,8,a,2gr;8,2,f,2gs;6,-5,-t,2gt;\
8,-9,a,2gu;5,7,-w,2gv;3,8,18,2gw;v,-o,-7,2gx;n,5,-2,2gy;a,-6,9,2gz;7,8,-e,2h0;7,-b,a,2h1;6,8,2,2h2;5,-2,-9,2h3;\
4,-9,-1,2h4;4,6,8,2h5;3,8,0,2h6;d,3,d,2h7;h,2,-6,2h8;a,-2,20,2h9;2,-5,3,2ha;b,6,2,2hb;7,c,-n,2hc;2,0,-4,2hd;\
6,-a,l,2he;2,6,-3,2hf;3,-8,-5,2hg;3,e,-2,2hh;2,1,3,2hi;5,-j,-6,2hj;2,-3,3,2hk;7,6,-9,2hl;2,3,-3,2hm;1,-1,4,2hn;\
3,5,6,2ho;2,0,-5,2hp;5,-a,-6,2hq;2,4,-4,2hr;1,-a,l,2hs;2,1,8,2ht;y,-c,5,2hu;1,0,-4,2hu;1,-3,2,2hu;2,-3,-5,2hv;\
c,2,9,2hw;7,7,-1,2hx;2,2,6,2hy;3,-4,0,2hz;6,5,-c,2i0;2,-2,-2,2i1;5,-a,m,2i2;2,-6,-3,2i3;3,b,0,2i4;1o,s,1x,2i5;\
2,-1,1,2i5;2,3,-4,2i5;2,-4,1,2i5;2,2,2,2i5;2,4,-4,2i5;2,-3,-2,2i5;r,-3,-u,2i6;7,-8,u,2i7;7,6,-2,2i8;5,-2,3,2i9;\
5,2,a,2ia;3,0,-i,2ib;1,-2,-3,2ic;1,1,-2,2id;6,6,3,2ie;1,-1,-3,2if;2,-2,3,2ig;5,-3,d,2ih;5,-2,-o,2ii;1,2,1,2ij;\
2,-3,5,1vk;1,2,-3,2ik;2,-2,-1,2il;5,5,-3,2im;1,1,9,2in;1,-1,-4,2io;2,0,2,2ip;4,-5,k,2iq;1,-3,1,2ir;1,c,-n,2is;\
2,0,-4,2it;1m,5,h,2iu;2,1,-b,2iv;b,4,c,2iw;5,-8,-7,2ix;1,5,-5,2iy;5,-5,-3,2iz;5,1,4,2j0;2,3,6,2j1;1,2,0,2j2;\
a,-1,-f,2j3;2,0,0,2j4;2,-4,1,2j5;5,9,1,2j6;2,-3,-6,2j7;1,-4,7,2j8;2,0,1,2j9;9,c,-i,2ja;2,3,2,2jb;1,-5,-3,2jc;\
2,-1,3,2jd;7,-6,0,2je;1,-3,-3,2jf;2,6,4,2jg;1,3,7,2jh;2,-9,-5,2ji;1,0,3,2jj;5,-4,-6,2jk;1,1,3,2jl;2,1,-1,2jm;\
r,-k,11,2jn;8,-2,-2,2jo;6,-5,-7,2jp;1,2,-7,2jq;2,-3,0,2jr;2,3,6,2js;1,-1,-4,2jt;2,-1,3,2ju;5,7,7,2jv;\
1,0,-5,2jw;2,-3,1,2jx;1,0,-8,2jy;1,-6,-2,2jz;1j,c,-a,2k0;1,0,-1,2k0;1,1,0,2k0;j,0,c,2k1;5,2,4,2k2;7,-1,-n,2k3;\
2,3,-5,2k4;3,-3,-9,2k5;1,1,5,2k6;1,0,c,2k7;2,4,-a,2k8;5,-e,d,2k9;2,0,8,2ka;1,-1,-4,2kb;4,3,-5,2kc;2,0,5,2kd;\
1m,x,j,2ke;2,1,-3,2ke;1,0,3,2ke;1,-2,-8,2ke;n,8,4,2kf;1,5,8,2kg;2,2,-6,2kh;1,1,4,2ki;2,-5,5,2kj;2,1,-a,2kk;\
1,6,2,2kl;2,-3,-8,2km;1,1,-1,1yy;1,0,2,2kn;3,-e,-7,2ko;1,-1,1,2kp;1,5,-1,2kq;1,1,3,2kr;2,4,5,2ks;1,2,-5,2kt;\
2,-5,-4,2ku;1,-2,4,2kv;1k,-o,-1b,2kw;2,1,2,2kw;2,0,-3,2kw;2,-4,-5,2kw;2,3,4,2kw;e,4,f,2kx;1,1,-5,2ky;\
2,3,7,2kz;1,0,-6,2l0;4,-3,-o,2l1;1,-2,-4,2l2;2,0,8,2a9;3,-3,o,2l3;2,-1,0,2l4;4,7,-d,2l5;2,4,-1,2l6;1,4,-6,2l7;\
1,-3,2,2l8;4,-i,4,2l9;1,0,-9,2la;1,-2,1,2lb;7,-7,-1,2lc;1,5,3,2ld;1,-1,2,2le;2,1,1,2lf;4,n,c,2lg;2,1,-4,2lh;\
1,0,e,2li;2,-2,-a,2lj;1,0,3,2lk;1,0,5,2ll;2,-6,-k,2lm;1,3,-5,2ln;2,-1,0,2lo;1,1,4,2lp;2,2,-7,2lq;5,b,-7,2lr;\
2,0,1,2ls;1,0,-2,2lt;1,2,-6,2lu;2,1,e,2lv;1,-7,-a,2lw;3,-3,6,2lx;1,2,2,2ly;1,-4,-7,2lz;2,3,3,2m0;1,-4,4,2m1;\
2,7,9,2m2;1b,1,7,2m3;2,0,7,2m4;3,4,-4,2m5;2,1,5,2m6;1,-6,8,2m7;2,-2,5,2m8;1,-2,-c,2m9;2,d,4,2ma;2,1,-a,2mb;\
1,0,1,2mc;1,0,-7,2md;1,5,4,2me;2,-1,-1,2mf;1,-b,-b,2mg;2,4,1,2mh;96,-k,26,2mi;2,0,0,2mi;2,0,-1,2mi;2,-1,2,2mi;\
2,2,1,2mi;2,0,-2,2mi;u,-4,2,2mi;k,3,-3,2mi;a,0,0,2mi;a,0,0,2mi;k,0,7,2mi;1a,4,-3,2mi;2,2,-5,2mi;2,-4,8,2mi;\
5u,3,5,2mj;7,-7,3,2mk;9,-1,0,2ml;7,5,-1,2mm;7,-4,-3,2mn;22,d,-a,2mo;j,4,-1,2mp;5,5,0,2mq;2,3,2,2mr;22,-y,b,2ms;\
u,-d,-8,2mt;d,7,4,2mu;9,5,-2,2mv;7,3,0,1tz;7,-d,9,2mw;5,0,-f,2mx;5,3,9,2my;5,0,-6,2mz;5,0,2,2n0;8i,b,h,2n1;\
2,0,0,2n1;1,1,4,2n1;2,0,-5,2n1;1,1,0,2n1;2,-1,2,2n1;1,-4,-3,2n1;2,0,2,2n1;p,1,b,2n2;h,-9,-a,2n3;d,5,-1,2n4;\
9,-4,-5,2n5;8,g,2,2n6;9,-d,0,2n7;7,6,-2,2n8;7,5,3,2n9;5,-d,3,2na;5,-5,0,2nb;3,1,4,2nc;5,d,a,2nd;3,-g,-b,2ne;\
3,b,5,2nf;5,8,3,2ng;1,-7,-6,2nh;2,b,5,2ni;1,-n,-c,2nj;2,9,c,2nk;1,2,0,2nl;2,b,-5,2nm;49,0,o,2nn;f,6,l,2no;\
2,-7,-b,2np;5,0,-n,2nq;2,-5,7,2nr;1,-1,e,2ns;2,2,-3,2dh;u,d,-11,2nt;e,2,g,2nu;5,-1,-c,2nv;5,-5,-4,2nw;\
9,8,-2,2nx;7,1,8,2ny;5,1,-8,2cd;3,-8,8,2nz;1,1,6,2o0;i7,-25,13,2o1;1,1,0,2o1;2,-1,-1,2o1;2,0,0,2o1;2,0,1,2o1;\
2,0,0,2o1;2,0,1,2o1;2,0,0,2o1;2,1,1,2o1;2,0,0,2o1;1,1,-1,2o1;1,0,-1,2o1;1,-2,-1,2o1;2,0,-1,2o1;2,0,1,2o1;\
2,-1,0,2o1;3k,1,7,2o1;2,0,1,2o1;17,3,-3,2o1;2,-1,-1,2o1;2,1,0,2o1;2,4,2,2o1;1l,-4,-6,2o1;2,3,3,2o1;2,-1,-4,2o1;\
u,-2,1,2o1;u,1,-5,2o1;1s,-7,2,2o1;2,-1,0,2o1;2,1,2,2o1;2,1,-3,2o1;s,-1,3,2o1;2,-2,4,2o1;k,3,2,2o1;a,-2,-2,2o1;\
2x,8,8,2o2;2,1,-1,2o2;z,-d,-a,2o3;n,-3,5,2o4;c,k,-3,2o5;j,-4,-7,2o6;e,-2,-6,2o7;5d,-c,-5,2o8;2,1,-4,2o8;\
t,2,3,2o9;2,-1,2,2o9;2,2,-1,2o9;2,0,-4,2o9;e,-c,-a,2oa;5,4,e,2ob;5,-2,5,2oc;8,4,0,2od;5,8,-9,2oe;5,-a,g,2of;\
5,0,-n,2og;4,7,2,2oh;6,-g,-a,2oi;5,3,-3,2oj;3,a,b,2ok;5,-2,4,2ol;5,1,i,2om;5,-f,-s,2on;5,a,5,2oo;1,1,b,2op;\
2,-1,-3,2oq;2,-9,-k,2or;1y,r,p,2os;p,3,5,2ot;9,-8,-k,2ou;9,2,7,2ov;5,4,1,2ow;5,6,8,16f;5,-2,-a,2ox;5,-2,-a,2oy;\
4,-2,4,2oz;1,6,0,2p0;2,-2,-4,2p1;x,-2,1c,2p2;2,1,0,2p2;2,-1,-1,2p2;s,5,a,2p3;k,-7,-2,2p4;a,0,-6,2p5;3,8,7,2p6;\
7,-5,-3,2p7;5,4,-1,2p8;35,7,9,2p9;i,3,d,2pa;3,8,-i,2pb;3,-9,1,2pc;3,-4,a,2pd;5,0,-2,2pe;6,7,2,2pf;3,-8,-i,2pg;\
3,0,p,2ph;4,6,-b,2pi;3,-7,1,2pj;3,2,-a,2pk;1,c,e,2pl;2,-1,-7,2pm;1j,-d,-q,2pn;2,-2,-1,2pn;2,0,2,2pn;2,0,3,2pn;\
2,2,0,2pn;n,3,-q,2po;7,3,11,2pp;7,-6,-j,2pq;7,-3,d,2pr;5,5,-7,2ps;5,-4,-7,2pt;5,-1,-6,2pu;5,2,1,2pv;5,6,j,2pw;\
6,8,5,2px;3,-1,0,2py;3,-3,-3,2pz;3,-5,-5,2q0;3,-1,6,2q1;3,-2,-i,2q2;3,-4,-f,2q3;2,6,11,2q4;2,-1,-v,2q5;\
97,-15,-1,2q6;2,0,4,2q6;2,1,1,2q6;2,1,-2,2q6;w,-6,-a,2q7;8,-7,a,2q8;3,e,-8,2q9;5,1,o,2qa;3,-4,-9,2qb;\
4,-a,-9,2qc;4,j,7,2qd;3,-8,5,2qe;3,6,3,2qf;3,-e,-c,2qg;1,-4,-h,2qh;2,2,i,2qi;2,5,-j,2qj;b,1,-l,2qk;c,-d,-4,2ql;\
3,-1,-c,2qm;3,f,6,2qn;3,-7,p,2qo;3,5,-7,2qp;2,-9,-4,2qq;3,-6,-5,2qr;d,m,6,2qs;b,4,-c,2qt;5,3,f,2qu;3,-a,-b,2qv;\
3,6,4,2qw;2,4,-g,2qx;1,-5,a,2qy;2,0,8,2qz;l,-a,-t,2r0;k,3,-3,2r1;5,-f,2,2r2;5,c,a,2r3;5,6,7,2r4;5,-d,-c,2r5;\
3,4,6,2r6;1,d,4,2r7;2,-c,0,2r8;1,e,-d,2r9;2,-2,f,2ra;11,-t,s,2rb;c,1,-d,2rc;3,0,9,2rd;4,-8,-5,2re;1,3,-2,2rf;\
2,0,3,2rg;1,-1,2,2rh;2,-3,5,2ri;1,-7,5,2rj;2,3,-3,2rk;1,3,-6,2rl;2,0,-4,2rm;2,3,-4,2rn;a,d,o,2ro;e,-6,f,2rp;\
8,8,-v,2rq;5,-6,c,2rr;5,8,6,2rs;3,-1,-9,2rt;1,-5,0,2ru;2,0,f,2rv;2,-8,e,2rw;13,-4,-f,2rx;1,1,-1,2rx;2,3,0,2rx;\
8,-7,-5,2ry;5,0,f,2rz;1,6,-3,2s0;2,-e,-9,2s1;2,8,9,2s2;9,-9,e,2s3;d,g,-1,2s4;4,-n,3,2s5;5,a,-h,2s6;1,-1,j,2s7;\
2,b,-4,2s8;1,-f,-5,2s9;2,0,b,2sa;1,0,-3,2sb;2,c,-5,2sc;6,m,t,2sd;6,-7,-f,2e8;1,6,4,2se;2,-c,9,2sf;1,h,i,2sg;\
2,-7,-9,2sh;2,-a,-l,2si;g,q,-8,2sj;j,-5,c,2sk;7,4,-6,2sl;1,-1,c,2sm;2,0,-5,2sn;1,4,-e,2so;2,-6,r,2sp;\
2,2,8,2sq;x,b,-s,2sr;9,0,-7,2ss;5,-4,9,2st;3,-4,2,2su;5,a,-1,2sv;5,0,-9,2sw;5,-6,-5,2sx;1,0,4,2op;2,0,-5,2sy;\
1,-2,5,2sz;2,0,d,2t0;1,0,-a,2t1;2,2,1,2t2;1,-3,3,2t3;2,5,-8,2t4;1,-1,-4,2t5;2,5,e,2t6;2j,-e,-g,2t7;2,-3,-1,2t7;\
2,1,2,2t7;2,2,1,2t7;2,-3,0,2t7;2,1,-5,2t7;n,-3,6,2t8;7,3,3,2t9;5,-5,-1,2ta;5,1,-f,2tb;3,3,m,2tc;5,-h,-8,2td;\
2,7,-6,2te;7,e,-3,2tf;2,-d,f,2tg;5o,w,z,2th;2,-1,2,2th;2,0,-1,2th;h,-1,4,2ti;7,3,-i,2tj;5,-2,7,2tk;6,-1,m,2tl;\
7,-1,-5,2tm;5,1,-2,2tn;3,-5,-d,2to;5,2,4,2tp;3,3,-9,2tq;3,4,8,2tr;1,3,-4,2ts;2,-c,-4,2tt;1,b,a,2tu;2,0,-3,2tv;\
1,-b,1,2tw;2,1,3,2tx;1,-1,-2,2ty;2,3,-8,2tz;1,4,u,2u0;2,3,-c,2u1;1,-9,-4,2u2;2,b,-2,2u3;1,-3,-8,2u4;2,-8,-4,2u5;\
2g,6,-f,2u6;n,-6,3,2u7;5,-3,9,2u8;5,5,-g,2u9;9,2,4,2ua;3,-d,5,2ub;5,c,-a,2uc;5,3,9,2ud;3,-9,-1,2ue;1,-2,4,2uf;\
2,-4,-6,2ug;1,d,3,2uh;2,-6,6,2ui;1,-5,4,2uj;2,9,-a,2uk;1,-2,7,2ul;2,-6,-8,2um;1,8,7,2un;y,-6,t,2uo;e,-1,-9,2up;\
3,4,8,2uq;4,2,-2,2ur;4,-6,2,2us;3,-2,7,2ut;2,1,-h,2uu;2,0,-6,2uv;1,-4,3,2uw;2,2,-2,2ux;2,-1,-2,2uy;29,s,1a,2uz;\
1,-2,-2,2uz;1,1,3,2uz;1,3,0,2uz;1,-3,0,2uz;7,3,p,2v0;6,-8,-o,2v1;3,-2,m,2v2;3,e,-x,2v3;4,-9,3,2v4;3,8,7,2v5;\
3,-1,8,2v6;3,-1,6,2v7;1,1,g,2v8;2,-3,3,2v9;a,b,-s,2va;6,-3,m,2vb;1,2,-11,2vc;2,7,m,2vd;1,1,-c,2ve;2,-a,-3,2vf;\
1,0,8,2vg;2,9,-c,2vh;1,-2,r,2vi;2,-2,6,2vj;2,5,-9,2vk;q,-n,-1b,2vl;2,3,1,2vl;2,-4,1,2vl;b,0,b,2vm;7,1,-o,2ee;\
3,-3,d,2vn;3,7,-a,2vo;4,-1,8,2vp;3,-1,c,2vq;3,0,4,2vr;2,6,-k,2vs;1,-d,n,2vt;2,b,-j,2vu;1,3,9,2vv;2,-3,-1,2vw;\
1,-1,6,2vx;2,-2,-6,2vy;1,2,0,2vz;2,3,-6,2w0;2,-1,a,2w1;z,-6,-13,2w2;g,1,-b,2w3;5,7,b,2w4;7,-1,a,2w5;8,-8,-f,2w6;\
5,0,c,2w7;5,2,-2,233;3,5,-b,2w8;3,-d,-2,2w9;1,j,j,2wa;2,-i,-g,2wb;1n,-1,-h,2wc;2,-1,2,2wc;2,4,-2,2wc;\
1,-2,-1,2wc;1,-1,0,2wc;q,-1,-5,2wd;5,-5,3,2we;5,2,4,2wf;3,5,7,2wg;3,-3,-1,2wh;3,-1,1,2wi;85,17,-h,2wj;\
2,-1,0,2wj;2,3,0,2wj;2,0,-5,2wj;2,-2,3,2wj;1,-2,0,2wj;2j,7,3,2wk;5,4,-2,2wl;5,-9,h,2wm;7,1,-9,2wn;4,-1,-n,2wo;\
3,a,r,2wp;3,-f,-5,2wq;7,e,-c,2wr;5,-8,-4,2ws;3,k,13,2wt;5,-3,-f,2wu;4,-m,-f,2wv;3,1,-8,2ww;3,d,c,2wx;\
3,-h,4,2wy;3,a,-2,2wz;3,m,11,2x0;1,-d,-p,2x1;4,-4,1,2x2;2,-c,-2,2x3;1,8,-6,2x4;2,-3,0,2x5;1,g,f,2x6;2,-i,-e,2x7;\
1,5,-t,2x8;2,7,c,2x9;1,b,i,2xa;2,-f,-e,2xb;2,b,m,2xc;1q,-12,-u,2xd;f,e,-5,2xe;7,-c,0,2xf;5,b,8,2xg;6,-7,-1,2xh;\
3,4,-5,2xi;3,2,g,2xj;3,1,-p,2xk;3,-2,e,2xl;3,-5,-3,2xm;3,-3,-9,2xn;2,9,-9,2xo;2,-3,n,2xp;3,-7,2,2xq;3,9,1,2xr;\
3,-9,1,2xs;3,c,-1,2xt;1,-3,-f,2xu;2,-3,6,2xv;1,-1,-4,2xw;2,-2,d,2xx;1,1,2,2xy;2,6,-n,2xz;2,-5,h,2y0;6,-1,1q,2y1;\
c,-7,-3,2y2;3,8,-7,2y3;3,5,n,2y4;1,-2,1,2y5;2,-4,1,2y6;1,-1,-l,2y7;2,-2,e,2y8;2m,e,-b,2y9;9,6,i,2ya;3,-9,-10,2yb;\
3,0,e,lg;3,0,i,2yc;1,c,-9,2yd;2,-d,-3,2ye;1,5,-c,2yf;2,3,9,2yg;2,2,b,2yh;f,-4,n,2yi;8,h,-a,2yj;3,5,1,2yk;\
4,-s,o,2yl;3,i,-u,2ym;3,0,a,2yn;1,-h,-4,2yo;3,9,a,2yp;3,3,-a,2yq;2,-7,k,2yr;1,c,-w,2ys;2,-j,n,2yt;2,f,-3,6i;\
e,-1,-1j,2yu;d,-2,-7,2yv;3,0,7,2yw;3,2,7,1gl;3,3,b,2yx;3,-5,-5,ab;1,8,-c,2yy;e,3,f,2yz;h,0,-b,2z0;3,5,o,2z1;\
3,-4,-i,2z2;1,8,9,2z3;2,-8,-b,2z4;r,d,-i,2z5;g,9,-a,2z6;9,6,5,2z7;5,3,a,2z8;4,-l,-8,2z9;3,4,-6,2za;1,7,k,2zb;\
2,9,-a,2zc;1,-l,a,2zd;2,7,-6,2vh;20,-b,-w,2ze;a,-7,1,2zf;3,b,5,2zg;4,7,0,2zh;4,-b,4,2zi;5,0,-g,2zj;3,5,i,2zk;\
5,-a,-c,2zl;3,6,-g,2zm;3,-7,s,2zn;1,8,-l,2zo;2,6,9,2zp;1,-b,-2,2zq;2,7,-c,25u;2,-2,-3,2zr;k,-c,-a,2zs;\
h,-1,m,2zt;3,8,-s,2zu;3,-b,h,2zv;3,9,-7,2zw;3,-7,-f,2zx;3,8,n,2zy;3,-1,-4,2zz;1,4,-5,300;2,-2,-4,301;\
1,-3,l,302;2,-a,-f,303;1,i,-4,304;2,-5,-1,305;1,4,7,306;2,-9,e,307;1,8,-l,308;2,-5,-6,309;24,-q,-b,30a;\
g,a,k,30b;7,-7,-b,30c;7,-4,-l,30d;5,d,13,30e;3,-a,-w,30f;3,4,k,30g;1,-2,-1,30h;2,3,-4,30i;35,-m,-b,30j;\
1,-1,0,30j;2,1,2,30j;2,-1,-2,30j;2,2,-3,30j;1,-3,0,30j;1,2,6,30j;f,6,-g,30k;7,2,4,30l;7,-7,-3,30m;7,-3,5,21x;\
6,5,f,30n;5,0,-b,30o;5,-a,d,30p;3,b,-g,30q;3,2,3,30r;3,-g,b,30s;3,i,-8,30t;3,0,5,30u;1,-4,0,30v;1k,-8,-f,30w;\
i,-a,-5,30x;5,4,a,2re;3,4,0,30y;3,2,-b,30z;1,-5,-4,310;2,-d,-3,311;2,d,b,312;q,-9,g,313;d,6,-1,314;4,-5,6,315;\
3,-3,-a,316;2,-3,1,317;2,1,-a,318;2,3,n,319;1,-5,-1,31a;2,8,-f,31b;1,0,i,31c;2,2,-4,31d;2,8,-a,31e;i,c,d,31f;\
b,1,8,2gc;5,4,-c,31g;5,2,-4,31h;5,-5,4,31i;3,-9,5,31j;1,h,0,31k;2,-i,-3,31l;iy,e,-14,31m;2,0,-2,31m;2,-2,-3,31m;\
2,1,6,31m;2,0,-4,31m;a,4,0,31m;10,-3,-3,31m;2,1,1,31m;2,-1,-2,31m;a,-4,5,31m;s,3,8,31m;1,0,-9,31m;1,0,0,31m;\
1a,-6,2,31n;c,3,-a,31o;a,d,i,31p;a,-i,1,31q;9,-4,-h,2nj;b,c,j,31r;5,-k,-8,31s;5,c,5,31t;7,h,-9,31u;7,4,1,31v;\
5,-8,c,31w;3,-i,-8,31x;26,-1,-o,31y;b,7,6,31z;8,-a,-2,320;5,4,3,321;6,4,-3,322;3,-2,-2,323;3,-7,-9,324;\
1,d,9,325;2,-b,5,326;1,9,-6,327;2,-3,-2,328;1f,-d,0,329;2,3,-7,329;2,-8,1,329;d,5,3,32a;2,3,-5,32b;m,0,l,32c;\
m,-3,1,32d;3,-9,1,32e;1,9,3,32f;2,-4,-3,32g;1b,13,p,32h;f,b,-e,32i;8,-2,i,32j;7,-4,-f,32k;8,5,m,32l;5,-9,-i,32m;\
5,3,5,32n;4,0,5,32o;5,-2,e,32p;3,3,-z,32q;1,2,c,32r;2,3,9,32s;h,0,-r,32t;i,-g,-j,32u;7,3,a,32v;5,b,1,32w;\
5,-5,1,32x;3,-3,-1,32y;3,-a,-3,32z;1,-4,-5,330;2,d,5,331;1,6,8,332;2,-2,-2,333;1,-3,4,334;2,-e,-a,335;\
1,e,7,336;2,-e,-i,337;1e,l,-9,338;2,-2,1,339;2,6,3,33a;2,2,0,33b;b,-6,-o,33c;2,-1,4,33d;7,3,9,33e;2,-2,-1,33f;\
6,-4,r,33g;2,0,-a,33h;5,-7,6,33i;2,1,-7,33j;5,b,7,33k;2,2,1,33l;8,-c,-n,33m;2,-1,1,33n;2,1,-g,33o;l5,-1q,b,33p;\
2,-1,2,33p;2,-1,-3,33p;12,b,-b,33q;a,-4,q,33r;5,-n,e,33s;7,-3,-d,33t;7,d,-8,33u;5,7,f,33v;3,7,-r,33w;\
5,-j,i,33x;4,8,f,33y;3,2,-13,33z;3,0,5,340;3,-3,4,341;7,-e,q,342;5,1,g,343;6,o,-10,344;3,-4,4,345;3,-i,z,346;\
3,9,-4,347;5,-7,-u,348;3,4,a,349;3,3,-5,34a;3,-a,-3,34b;1,b,-6,34c;2,-g,m,34d;1,r,-9,34e;2,-r,0,34f;1,i,-d,34g;\
2,2,-2,2aw;g,p,h,34h;f,-1,5,34i;3,-2,-8,34j;3,9,-6,34k;3,-3,-5,b6;g,-a,8,34l;b,4,-e,34m;5,-8,7,34n;5,0,b,34o;\
4,5,-3,34p;3,-7,6,34q;3,8,-2,34r;1,-3,0,34s;2,-4,4,34t;18,-o,-u,34u;f,3,1,34v;7,-b,-7,34w;5,5,d,34x;3,6,-i,34y;\
3,-9,1,34z;5,2,6,350;1,-1,-2,351;2,c,-4,352;1,-g,1,353;2,2,-5,354;1,0,m,355;1y,-k,1e,356;2,0,0,356;2,0,0,356;\
2,0,0,356;2,0,0,356;h,-5,8,357;5,b,0,358;5,-4,2,359;3,-7,-8,35a;1,8,-5,35b;2,-2,-5,35c;9,6,-d,35d;e,-1,a,35e;\
8,-8,-d,35f;6,9,l,35g;6,7,-j,35h;4,-7,-3,35i;5,-3,0,35j;3,8,f,35k;3,-e,-5,35l;1,0,-f,35m;i,-9,z,35n;a,-c,3,35o;\
7,9,-4,35p;4,0,g,35q;7,0,8,35r;5,0,-s,35s;p,-h,13,35t;a,a,-7,35u;5,-d,7,35v;5,1,-6,35w;3,3,0,35x;3,5,-c,35y;\
3,4,o,35z;3,-6,3,360;3,1,-c,361;3,-b,-6,362;4,0,-7,363;1,e,h,364;2,-2,2,365;1a,-8,a,366;i,b,4,367;4,-j,-c,368;\
6,2,9,369;2,4,-5,36a;6,a,d,36b;3,-2,4,36c;1,9,1,36d;2,3,-9,36e;2,-8,-6,36f;2v,-i,m,36g;2,1,0,36g;1,0,0,36g;\
2,0,-2,36g;9,5,-9,36h;3,-3,-1,36i;1h,t,-o,36j;h,9,-8,36k;5,3,-4,36l;5,3,5,36m;5,1,7,36n;3,-c,a,36o;3,1,-4,36p;\
3,-3,-a,36q;3,-7,a,36r;3,4,5,36s;1,a,0,36t;2,0,-g,36u;1,3,3,36v;2,2,3,36w;1,5,-4,36x;2,-6,-5,36y;1,-5,5,36z;\
2,-2,-c,370;1,8,j,371;2,-7,-g,372;1,0,2,373;2,2,p,374;1,3,-a,375;2,-5,2,376;1,2,-5,377;2,1,6,378;1,-6,-d,379;\
2,0,-5,37a;1,0,-5,2xt;2,1,-7,37b;j,e,3,37c;j,-9,1,37d;5,3,-3,37e;3,a,-a,37f;3,-4,8,37g;3,3,6,37h;1,3,-a,37i;\
2,2,-8,37j;1,-c,o,37k;2,7,-d,37l;2,-5,c,37m;18,7,-v,35k;e,8,i,37n;3,-7,-m,37o;3,4,5,37p;3,-2,k,37q;1,4,-b,37r;\
2,-b,-7,37s;9z,-j,-1l,37t;2,-1,-2,37t;2,2,2,37t;2,1,0,37t;2,-1,0,37t;2,3,-1,37t;2,-1,-2,37t;1,-4,-2,37t;\
1,1,-9,37t;2,1,b,37t;1,-2,0,37t;2,1,7,37t;1u,b,7,37u;6,-i,-q,37v;5,d,i,37w;5,-8,7,37x;7,6,-11,37y;5,4,u,37z;\
4,c,h,380;4,-v,-w,381;5,f,4,382;3,-7,-1,383;5,b,2,384;3,1,-f,385;3,-g,c,386;3,c,-a,387;3,-j,d,388;5,c,5,389;\
3,1,e,38a;2,-5,-2,38b;2,3,6,38c;2,-3,-12,38d;3,j,z,38e;2,-2,7,38f;5,-2,-x,38g;3,-7,v,38h;3,0,6,38i;2,7,-r,38j;\
3,-1,3,38k;1,-c,-2,38l;2,-9,-e,38m;1,6,a,38n;2,4,-1,38o;1,9,i,38p;2,0,-n,38q;1,-c,e,38r;2,9,-j,38s;1,-9,7,38t;\
2,0,7,38u;1,-9,-b,38v;2,u,y,38w;2,-j,-n,38x;d,h,3,38y;j,1,-4,38z;5,9,-3,390;5,-2,-1,391;5,-7,-7,392;2,4,m,393;\
2,-7,-1,394;3,2,-h,395;3,-4,-1,396;3,7,2,397;2,-2,-d,398;1,4,8,399;2,-1,9,39a;1,7,-8,39b;2,-3,-3,39c;\
2,-3,-3,39d;a,-10,-2,39e;g,0,-7,39f;5,-a,a,39g;a,9,1,39h;5,-7,-b,39i;3,3,2,39j;5,b,8,39k;1,-9,-6,39l;\
2,7,4,39m;1,4,2,39n;2,-g,5,39o;32,-b,-5,39p;1,0,1,39p;1,1,2,39p;z,-4,-7,39q;9,6,b,39r;3,0,-g,39s;1,-2,5,39t;\
2,0,-2,39u;1,2,0,39v;2,-6,9,39w;1,5,-5,39x;2,1,-1,39y;2,1,2,39z;j,-9,d,3a0;l,-2,-a,3a1;b,a,e,3a2;e,-2,8,3a3;\
5,8,-5,3a4;5,c,9,3a5;3,-4,-5,3a6;5,-5,b,3a7;3,0,-9,3a8;1,-9,-1,3a9;2,3,-5,3aa;1,-3,-7,3ab;3,9,2,3ac;2,6,c,3ad;\
1,4,-4,3ae;i,-t,7,3af;c,2,b,3ag;5,-2,-4,3ah;3,9,5,3ai;3,-2,-9,3aj;1,5,2,3ak;2,-8,-c,3al;m,3,y,3am;a,3,i,3an;\
3,-6,-r,3ao;3,d,j,3ap;3,3,d,3aq;7,-c,-e,3ar;3,-3,1,3as;3,6,5,3at;5,-1,k,3au;3,-8,-e,3av;1,5,6,3aw;2,-1,-w,3ax;\
1,9,n,3ay;2,-7,h,3az;2,4,-y,3b0;d,p,-4,3b1;f,-h,-7,3b2;6,d,m,3b3;5,-6,0,3b4;5,5,-e,3b5;3,3,-9,3b6;3,-8,7,3b7;\
3,-9,-1,3b8;3,5,9,3b9;3,9,-j,3ba;3,a,k,3bb;1,-h,-n,3bc;2,d,4,3bd;1,-k,2,3be;2,j,g,3bf;2,-9,h,3bg;c2,v,8r,3bh;\
i,-1,-1,3bh;2,2,0,3bh;2,-1,-1,3bh;1,-1,0,3bh;1,-1,-2,3bh;2,2,-1,3bh;3m,-1,4,3bh;1x,1,2,3bh;1,1,-1,3bh;\
2n,0,-5,3bh;2,1,1,3bh;1,1,-1,3bh;1,-1,-4,3bh;1,-1,3,3bh;1b,-1,-1,3bh;1,0,-1,3bh;2,-1,-1,3bh;2r,1,9,3bh;\
8,1,0,3bh;1,1,-2,3bh;1,-1,2,3bh;1,0,0,3bh;2,0,0,3bh;1,2,1,3bh;1,-2,-1,3bh;1,2,1,3bh;1,0,1,3bh;2,1,-2,3bh;\
2,0,-2,3bh;3g,4,-1,3bh;2,-2,1,3bh;2,0,1,3bh;2,1,5,3bh;1h,-3,-a,3bh;1,0,1,3bh;2,2,-1,3bh;2,-2,-4,3bh;2,1,-2,3bh;\
6q,-4,0,3bh;2,0,-1,3bh;2,1,-4,3bh;2,1,6,3bh;1,-1,-6,3bh;1,1,-1,3bh;3c,-6,d,3bh;2,1,2,3bh;2,0,-1,3bh;2,0,-5,3bh;\
2,0,1,3bh;2,-2,2,3bh;2o,5,6,3bh;1,-7,-9,3bh;1,0,1,3bh;2,1,4,3bh;1o,2,5,3bh;2,1,-1,3bh;2,0,-1,3bh;2,-4,-1,3bh;\
2,2,2,3bh;2,1,3,3bh;3a,2,-1,3bh;2,-1,0,3bh;2,0,2,3bh;2,1,1,3bh;2,1,-3,3bh;2,0,1,3bh;2,1,0,3bh;1k,-4,4,3bh;\
2,0,-3,3bh;2,4,-4,3bh;2e,-3,8,3bh;2,-1,4,3bh;2,3,-2,3bh;2o,2,-6,3bh;2,0,2,3bh;2,-2,0,3bh;27,-7,-2,3bi;\
g,-2,0,3bj;7,-1,-a,3bk;a,-2,8,3bl;8,4,-8,3bm;5,-a,5,3bn;3,-1,-e,3bo;4,e,4,33z;3,-9,4,3bp;1,2,-2,3bq;2,-3,-5,3br;\
2,0,2,3br;15,e,-8,3bs;l,-6,0,3bt;9,d,-5,3bu;c,-a,8,3bv;e,2,2,3bw;c,3,-8,3bx;g,5,2,3by;b,-9,-8,3bz;6,-b,-b,3c0;\
5,m,9,3c1;7,-5,5,3c2;6,-d,-b,3c3;5,3,4,3c4;3,0,-5,3c5;2,7,a,3c6;h,4,-5,3c7;a,-a,-a,3c8;3,4,-c,3c9;3,4,5,3ca;\
3,2,k,3cb;1,0,-g,3cc;2,5,-5,3cd;1,-f,5,3ce;2,k,5,3cf;3,-g,0,3cg;1,a,-5,2tz;2,-5,1,3ch;1,-5,0,3ci;2,5,4,3cj;\
1,4,-1,3ck;2,4,-6,3cl;1,-1,6,3cm;2,-a,4,3cn;1,8,-k,3co;2,-b,8,3cp;k,-b,q,3cq;8,-9,-6,3cr;8,6,7,3cs;5,-2,-6,3ct;\
3,2,1,3cu;3,0,-c,3cv;1,-a,b,3cw;2,n,b,3cx;d,-q,-p,3cy;f,-9,n,3cz;3,5,-v,3d0;3,0,-7,3d1;3,-2,f,3d2;1,-3,g,3d3;\
2,1,-w,3d4;1,3,l,3d5;2,-6,8,3d6;1,4,4,3d7;2,-4,-a,3d8;1,h,-4,3d9;2,-9,-5,3da;1,b,-3,3db;2,-j,-d,3d4;1,9,x,3dc;\
2,-a,3,3dd;1,f,-v,3de;2,0,e,3df;2,-h,-m,3dg;9,-1,r,3dh;d,-3,g,3di;1,-4,-2,3di;1,5,-u,3dj;2,1,-5,3dk;1,5,i,3dl;\
2,-d,0,3dm;1,8,c,3dn;2,-5,-7,3do;1,4,-l,3dp;2,-1,t,3dq;1,-4,-g,3dr;2,a,5,3ds;2,0,-5,3dt;i,-n,-5,3du;8,-7,-c,3du;\
6,2,s,3dv;6,g,-j,3dw;1,-3,3,3dx;2,-4,1,3dy;1,-5,-9,3dz;2,2,q,3e0;1,1,0,3e0;2,5,-e,3e1;1,6,-b,3e2;2,-a,p,3e3;\
g,13,e,3e4;n,-5,6,3e5;3,4,-b,3e6;3,2,e,3e7;3,-7,-a,3e8;2,-3,7,3e9;d5,4,1s,3ea;2,1,-1,3ea;2,-3,-1,3ea;\
h,2,-9,3eb;9,2,-a,3ec;7,-3,g,3ed;5,-6,4,3ee;7,6,8,3ef;4,-8,-i,3eg;5,-c,g,3eh;3,j,4,3ei;5,-n,-2,3ej;5,u,b,3ek;\
5,-h,-l,3el;3,6,8,2qz;3,e,-f,3em;5,-5,6,3en;3,-9,l,3eo;3,-3,-f,3ep;4,n,r,3eq;3,-m,-m,3er;1,l,c,3es;2,-6,7,3et;\
1,-k,-q,3eu;2,m,g,3ev;1,0,5,3ew;2,-l,-h,3ex;1,o,n,3ey;2,-9,-j,3ez;1,4,-8,3f0;2,5,d,3f1;2,-5,-2,3f2;1y,-7,c,3f3;\
f,-8,c,3f4;5,0,-f,3f5;4,3,6,3f6;3,1,a,3f7;6,-g,5,3f8;4,7,-6,3f9;4,3,-1,3fa;3,c,-c,3fb;1,1,6,3fc;2,-2,2,3fd;\
1,1,0,3fe;2,-g,-3,3ff;j,f,p,3fg;n,9,-5,3fh;7,6,-6,3fi;5,-k,b,3fj;4,3,i,3fk;7,-8,-h,3fl;5,g,8,3fm;5,-h,2,3fn;\
5,d,-l,3fo;3,j,3,3fp;4,-s,1,9o;3,k,6,3fq;3,0,-a,3fr;3,-f,0,3fs;3,c,-7,3ft;3,6,-1,3fu;1,-g,o,3fv;2,-3,3,3fk;\
1,7,-d,3fw;2,0,m,3fx;1,7,-p,3fh;2,-1,-a,3ft;1,3,8,3fh;2,-4,i,3fy;1,-2,-a,3fh;2,0,-d,3ft;1,-a,b,3fz;2,8,b,3fm;\
g,-8,q,3g0;9,-3,-4,3g1;6,d,-1,3g2;3,6,-a,3g3;3,-c,b,3g4;1,7,-b,3g5;i,-m,5,3g6;g,4,4,3g7;3,3,-6,3g8;3,-8,4,3g9;\
1,-4,-a,3ga;d,-6,j,3gb;c,1,-1,3gc;3,-1,-8,3gd;1,8,e,3ge;p,z,-2a,3gf;f,c,-3,3gg;3,-a,i,3gh;3,-1,-l,3gi;\
3,9,c,3gj;3,-6,-h,3gk;4,-b,2,3gl;1,d,-2,3gm;2,7,j,3gj;1,-a,-3,3gn;2,-4,-3,3go;1,-4,-i,3cb;3,3,0,3gp;2,c,m,3gj;\
1,-g,-a,3gq;2,g,-9,3gr;1,0,n,3gj;2,-d,-h,3gs;1,a,2,3gt;2,-1,4,3gu;1,-9,-j,3gp;2,a,v,3gv;2,-h,-f,3gw;12,-7,-1c,3gx;\
d,3,e,3gy;3,-6,-o,3gz;1,6,8,3h0;2,-2,a,3h1;1,-6,-6,3h2;2,3,8,3h3;h,-b,-p,3h4;f,-7,2,3h5;5,9,a,3h6;4,-2,-l,3h7;\
1,-4,-4,3h8;2,1,-1,3h9;1,3,h,3ha;2,-e,-f,3hb;1,g,k,3hc;2,4,1,3hd;5,-a,c,3he;g,-2,1,3hf;3,6,-3,3hg;4,-3,-2,3hh;\
1,-8,2,3hi;6,f,9,3hj;d,-5,3,3hk;3,-2,9,3hl;4,3,-b,3hm;1,-8,h,3hn;2,g,-9,3ho;83,1z,n,3hp;2,3,0,3hp;2,-3,-2,3hp;\
2,0,0,3hp;2,-2,3,3hp;c,c,-12,3hq;3,-3,18,3hr;5,9,-j,3hs;5,-1,h,3ht;5,8,3,3hu;3,6,-9,3hv;3,-r,-14,3hw;\
4,a,n,3hx;3,-e,2,3hy;3,s,x,3hz;3,2,-r,3i0;3,-8,e,3i1;1,-5,-1c,3i2;2,-4,e,3i3;1,5,19,3i4;2,1,-1d,3i5;1,-c,l,3i6;\
2,k,5,3i7;1,-d,-4,3i8;2,-6,t,3i9;1,2,-11,3ia;2,3,12,3ib;1,-5,-1k,3ic;2,0,b,3id;1,0,h,3ie;2,2,t,3if;l,2,f,3ig;\
7,-j,-d,3ih;3,-1,k,3ii;4,4,-u,3ij;5,-b,0,3ik;3,z,i,3il;3,-y,-6,3im;5,h,f,3in;3,0,4,3io;1,d,-7,3ip;2,-d,-n,3iq;\
2,-2,j,3ir;1,-8,-t,3is;2,-3,3,3it;1,3,-g,3iu;2,5,3,3iv;1,-1,x,3iw;2,f,e,3ix;1,-b,-h,3iy;2,9,6,3iz;1,-m,-l,3j0;\
2,m,g,3j1;1,-c,-s,20v;2,-5,1,3j2;1,l,q,3j3;2,-v,-4,3j4;3a,6,17,3j5;g,-2,-f,3j6;3,7,8,3j7;3,-b,a,3j8;3,6,3,3j9;\
1,c,-7,3ja;2,-i,-2,3jb;2,d,c,2ng;2,-a,-i,3jc;8,5,r,3jd;c,-g,8,3je;5,h,7,3jf;3,-c,-i,3jg;4,7,a,3jh;4,-e,-3,3ji;\
3,o,-5,3jj;3,4,2,3jk;3,-k,4,3jl;1,k,6,3jm;2,-s,-9,3jn;2,h,-6,3jo;g,-f,-22,3jp;b,7,-2,3jq;3,-7,d,3jr;5,-6,-l,3js;\
3,1,7,3jt;1,9,e,3ju;3,-6,7,3jv;1,d,-l,3jw;2,2,-8,99;1,-e,0,3jx;2,-6,n,3jy;2,i,-k,3jz;e,-d,18,3k0;p,-4,-c,3k1;\
b,-4,17,3k2;5,g,-x,3k3;9,-a,i,3k4;5,-6,5,3k5;5,a,-f,3k6;5,-e,0,3k7;6,b,b,3k8;5,-i,8,3k9;4,i,b,3ka;6,2,-1a,3kb;\
4,1,n,3kc;1,-7,-u,3kd;2,k,a,3ke;1,-k,w,3kf;2,-8,-n,3kg;1,-4,6,3kh;2,q,6,3ki;1,-l,2,3kj;2,4,-u,3kk;1,3,w,3kl;\
2,-a,-3,3km;1,8,-o,3kn;2,0,z,1xm;1,9,-v,2kk;2,3,-9,3ko;1,-c,e,3kp;2,a,q,3kq;1,3,-i,3kr;2,-9,-3,3da;1,7,g,3ks;\
2,4,-u,oq;1,-i,2,3bj;2,8,g,3kt;1,-2,-1,3ku;2,-4,2,3kv;d2,1o,-3d,3kw;2,-5,0,3kw;2,3,5,3kw;2,3,-1,3kw;2,0,-6,3kw;\
f,b,-j,3kx;5,-h,t,3ky;3,9,-c,3kz;4,-f,a,3l0;4,b,f,3l1;4,4,-c,3l2;3,c,-4,2wf;3,-g,7,3l3;3,4,-7,3l4;3,0,n,3l5;\
3,-e,-m,3l6;3,s,-7,3l7;1,-b,-i,3l8;2,2,f,3l9;1,-5,-8,3la;2,-3,-6,3lb;1,4,9,3lc;2,-9,q,3ld;1,9,-c,3le;\
2,3,-e,3lf;1,-h,a,3lg;2,w,-4,3lh;1,-n,u,3li;2,3,-19,3lj;1,3,10,3lk;2,c,-13,3ll;1,-5,-a,3lm;2,-4,10,3ln;\
1,e,-p,3lo;2,-8,9,3lp;2,-a,b,3lq;2a,-1k,2,3lr;8,a,-5,3ls;3,-a,-2,3lt;3,4,-i,3lu;3,b,t,3lv;3,-c,0,3lw;\
3,4,-2,3lx;3,-3,-9,3ly;3,9,-a,3lz;3,-6,4,3m0;1,-4,-4,3m1;2,8,l,3m2;2,1,-5,3m3;1,-8,-i,3m1;h,m,q,3m4;7,8,d,3m5;\
7,8,-2,3m6;3,-l,-9,3m7;3,f,5,3m8;2,-c,-a,3m9;3,0,d,3ma;1,-1,-o,3mb;2,-1,e,3mc;1,-5,-8,3md;2,4,e,3me;2,f,-9,3mf;\
19,-n,q,3mg;2,0,3,3mg;c,9,i,3mh;7,-g,-s,3mi;1,0,1,3mi;a,-2,-5,3iv;5,d,-2,3mj;4,6,d,3mk;4,-g,2,3ml;3,8,-e,3mm;\
3,d,k,3mn;1,-9,-4,3mo;2,a,i,3mp;2,-9,-c,3mq;1,-4,-u,3mr;2,d,y,3ms;1,-8,-m,3mt;2,-4,k,3mu;1,-2,-6,3mv;\
2,b,b,3mw;g,-l,1,3mx;a,1,-6,3my;2,5,f,3mz;5,-9,-g,3n0;4,d,f,1gz;1,-g,-9,3n1;2,d,3,3n2;2,-7,6,zr;1,5,-a,3n3;\
2,-e,-7,3n4;1,l,f,3n5;2,-k,-c,3n6;2,3,d,3n7;1g,-k,-w,3n8;j,5,7,3n9;b,7,3,3na;9,-a,l,3nb;7,-5,-3,3nc;3,h,-6,3nd;\
9,-c,-m,3ne;7,9,g,3nf;5,-6,-5,3ng;7,0,3,3nh;1,3,-1,3ng;5,-6,3,3ni;5,9,-a,3nj;5,-a,h,3nk;3,-8,c,3nl;5,g,-s,3nm;\
3,-i,f,3nn;5,b,-e,3no;5,-6,-2,3np;5,6,0,3nq;3,1,v,3nr;3,6,-i,3ns;3,-e,-h,3nt;3,j,c,3nu;1,-n,-2,3nv;3,p,m,3nw;\
2,-m,-k,3nx;1,i,i,3ny;2,-1,-7,3nz;1,-c,-l,3o0;2,b,t,3o1;1,-d,-b,3o2;2,-1,-7,3o3;2,i,d,3o4;1b,8,-10,3o5;\
l,-5,a,3o6;b,2,-3,3o7;9,-3,-i,3o8;7,3,a,3o9;a,-6,7,3oa;3,g,-8,3ob;1,-3,-1,3oc;ac,5,-1u,3od;2,0,0,3od;\
1,0,1,3od;1,2,-2,3od;2,-1,-3,3od;1,-2,3,3od;2,-1,2,3od;2,0,1,3od;2,1,3,3od;2,2,-1,3od;2,1,-1,3od;2,2,-1,3od;\
a,-a,-1,3od;k,2,-4,3od;39,3,c,3oe;r,-8,-9,3of;d,b,-6,3og;c,3,4,3oh;d,-i,-1f,3oi;a,d,1d,3oj;8,-a,-2,3ok;\
6,s,2,3ol;a,-s,d,3om;5,8,-k,3on;4,0,-j,3oo;e,-5,12,3op;3,a,-11,3oq;3,7,12,3or;3,5,-4,3os;3,-5,-z,3ot;\
3,-9,1a,3ou;3,7,-n,3ov;3,-c,-9,3ow;3,f,c,3ox;3,-2,-f,3oy;5,-i,-n,3oz;3,1,7,3p0;3,1,-i,3p1;1,c,10,3p2;\
2,-j,-i,3p3;1,-4,-g,3p4;2,m,14,3p5;1,-h,-t,3p6;2,s,w,3p7;1,-8,-a,3p8;2,-k,-15,3p9;1,2,3,3pa;2,-5,-1,3pb;\
1,-3,1u,3pc;2,v,-v,3pd;1,-g,15,3e8;2,7,-14,3pe;1,-m,-15,3pf;2,g,16,3pg;2,j,1,3ph;2,-s,t,3pi;1,6,-1h,3pj;\
2,-8,14,3pk;1,p,7,3pl;2,-j,b,3pm;1,-7,-7,3pn;2,4,-1g,3po;1,6,k,3pp;3,-7,f,3pq;2,2,-1b,2nl;a,t,2l,3pr;\
m,-a,-d,3ps;3,c,-4,3pt;2,-9,a,3pu;2,a,j,3pv;1,-n,-o,3pw;2,h,g,3px;1,a,-5,3py;2,0,6,3pz;1,-d,-8,3q0;2,-7,c,3q1;\
1,5,-s,3q2;2,3,4,3q3;1,a,a,3q4;2,-j,-e,3q5;1,a,-4,3q6;2,-6,m,3q7;1,-6,-8,3q8;2,i,h,3q9;u,e,-1k,3qa;o,1,15,3qb;\
4,-h,-1f,3qc;4,d,o,3qd;2,7,d,3qe;4,-g,-x,3qf;3,r,0,3qg;3,-5,g,3qh;2,-3,-j,3qi;2,-7,-7,3qj;3,-5,6,3qk;\
3,1,e,3ql;3,2,k,3qm;2,-2,r,3qn;1,-1,-7,3qo;3,-a,-v,3qp;1,j,z,1tt;1,-i,-t,3qq;1,k,-e,3qr;1,-f,r,3qs;2,-3,-u,3qt;\
1,0,7,3qu;2,n,-a,3qv;1,-d,b,3qw;2,-9,7,3qx;1,m,-p,3qy;2,-6,a,3qz;1,-3,f,3r0;2,-8,-e,3r1;2,-4,9,1q5;2,a,3,3r2;\
1,-c,-b,3r3;2,c,t,1ov;1,-5,-o,3r4;2,k,-7,3r5;1,-i,10,3r6;2,g,-l,3r7;1,-3,2,3r8;2,-a,z,3r9;1,-f,-1d,3ra;\
2,x,-5,3rb;b,-5,-t,3rc;c,a,b,3rd;1,-a,2,3re;2,-a,-f,3rf;1,q,f,3rg;2,-e,-5,3rh;1,-6,-a,3ri;2,f,8,3rj;1,1,-9,3rk;\
2,-1,g,3rl;1,-i,-9,3rm;2,f,-3,3rn;1,0,-3,3ro;2,0,i,3rp;1,-f,-7,3rq;2,3,1,3rr;1,b,1,3rs;2,-a,-8,3rt;1,7,-4,3ru;\
2,0,d,3rv;1c,-2d,c,3rw;i,-3,-d,3rx;5,h,g,3ry;3,-8,-b,24p;3,6,h,3rz;6,-a,-i,3s0;3,h,e,3s1;5,6,-c,3s2;3,-e,a,3s3;\
1,-8,-8,3s4;2,9,4,3s5;1,-4,9,3s6;2,-5,-1,3s7;1,-7,-7,3s8;2,9,1,3s9;1,i,-e,3sa;2,-d,-2,3sb;1,a,6,3sc;2,-6,-4,3sd;\
1,-o,e,3se;2,d,-g,3sf;1,b,6,3sg;2,-8,-8,3sh;1,-a,m,3si;2,n,-j,3sj;2,-j,8,3sk;k,1,l,3sl;c,-a,m,3sm;5,e,-m,3sn;\
3,-6,l,3so;1,-b,-o,3sp;2,h,h,3sq;1,-7,-1,3sr;2,-9,-j,3ss;1,e,q,3st;2,-6,-b,3su;1,6,-4,3sv;2,d,0,3sw;1,-i,-1,3sx;\
2,-a,1,3sy;1,-2,4,3sz;2,r,-7,3t0;1,-c,j,3t1;2,0,-g,3t2;1,5,c,3sq;2,-d,-9,3t3;1,1,-d,3t4;2,-3,9,3t5;1,h,0,3t6;\
2,-5,b,3t7;7,-q,-d,3t8;f,-1,3,3t9;1,2,-6,2au;2,8,6,3ta;1,-g,-f,3tb;2,4,4,3tc;1,7,8,3td;2,-3,-c,3te;1,6,e,3tf;\
2,-i,-d,3tg;1,-2,1,3th;2,f,4,3ti;1,0,-1,3tj;2,-d,4,3tk;ce,2,-1k,3tl;2,0,2,3tl;2,0,-3,3tl;9,-5,1,3tm;4,d,-a,3tn;\
7,-m,y,3to;4,n,-q,3tp;3,-i,e,3tq;5,6,-9,3tr;3,1,-a,3ts;3,-4,b,3tt;3,-2,-m,3tu;4,-2,11,3tv;3,d,-r,3tw;\
1,-2,f,3tx;2,7,-3,3ty;3,-2,-5,3tz;1,-b,p,3u0;2,g,-h,3u1;1,-n,3,3u2;2,h,-1,3u3;a,-l,-j,3u4;i,-5,5,3u5;\
7,5,-o,3u6;4,-a,j,3u7;3,5,g,3u8;3,3,-b,3u9;1,0,2,3ua;2,6,-g,3ub;2,-3,h,3uc;c,-g,-1,3ud;13,1b,y,3ue;g,-d,-3,3uf;\
d,-i,b,3ug;5,r,-r,3uh;3,-l,h,3ui;3,k,4,3uj;2,-k,i,3uk;3,-7,-5,3ul;2,m,-s,3um;1,4,4,3un;2,c,1,3uo;1,-b,j,3up;\
2,9,-l,3uq;1,-5,1,3ur;2,5,e,3us;1,-l,-g,3ut;2,-9,c,3uu;1,t,-6,3uv;2,-2,i,3uw;1,-j,-f,3ux;2,j,7,3uy;1,4,-6,3uz;\
2,2,4,3v0;1,-x,7,3v1;2,s,-u,3v2;1,-p,u,3v3;2,h,-e,3v4;1,-6,e,3v5;2,c,0,3v6;2,5,0,3ra;l,5,-1h,3v7;j,7,u,3v8;\
5,-b,-j,3v9;3,l,-5,2dx;3,-r,-3,3va;3,7,i,3vb;1,2,-i,3vc;2,-9,8,3vd;1,k,-a,3ve;2,5,k,3vf;1,-d,-r,3la;2,1,11,3vg;\
1,8,-m,3vh;2,8,o,3vi;1,-d,-i,3vj;2,3,-j,3vk;1,-a,c,3vl;2,6,-c,3vm;1,0,b,3vn;2,2,g,3vo;1,a,-b,3vp;2,4,g,3vq;\
1,-t,-v,3vr;2,5,8,3vs;1,b,5,3tz;2,-g,-h,3vt;1,-4,1,3vu;2,d,9,3vv;1,7,-4,3vw;2,3,p,3vx;1,2,-d,3vy;2,1,g,3vz;\
1,-2,-v,3w0;2,3,x,3w1;1,-c,-d,3w2;2,1,9,3w3;1,-2,-m,3w4;2,1,5,3w5;1,-4,k,3w6;2,5,-h,2sq;1,a,-7,3w7;2,-n,4,3w8;\
2,3,-7,3w9;74,-r,-21,3wa;1,1,2,3wa;2,1,-6,3wa;l,0,g,3wb;5,3,-2,3wc;5,-a,3,3wd;6,0,-6,3we;5,7,-i,3wf;4,5,b,3wg;\
3,-a,7,3wh;2,4,g,3wi;w,-a,-1,3wj;7,3,7,3wk;4,-2,-d,3wl;3,7,k,3wm;2,-1,-b,3wn;2,-6,-b,3wo;c,3,s,3wp;6,3,c,3wq;\
4,-5,-a,3wr;4,0,-6,3ws;3,5,5,3wt;1,-7,4,3wu;x,m,-w,3wv;1,-1,-6,3wv;1,1,5,3wv;p,-9,m,3ww;b,c,-j,3wx;5,3,2,3wy;\
5,-h,r,3wz;3,d,-17,3x0;4,-3,r,3x1;4,a,-y,3x2;2,0,f,3x3;3,-5,2,3cs;3,-c,f,3x4;2,7,-8,3x5;3,c,-6,3x6;1,-i,8,3x7;\
2,3,-3,3x8;2,2,5,3x9;a,7,v,3xa;h,-e,2,3xb;1,k,4,3xc;2,4,0,3xd;7,2,-18,3xe;d,-3,b,3xf;9,a,-k,3xg;5,-n,x,3xh;\
3,g,-1e,3xi;5,0,e,3xj;3,-d,r,3xk;3,l,-15,3xl;1,-i,11,3xm;2,5,-n,3xn;1,7,6,3xo;2,-9,-a,3xp;1,7,-3,3xq;\
2,-2,-3,3xr;1,-2,1,3xs;2,-1,3,3xt;l,k,y,3xu;a,-j,a,3xv;6,e,6,3xw;6,3,-z,3xx;5,-7,6,3xy;3,0,10,3xz;3,g,-o,3y0;\
3,-h,8,3y1;1,d,1,3y2;4,-5,-d,3y3;3,-1,8,3y4;3,6,-3,3y5;1,0,-a,3y6;2,-9,12,3y7;1,6,4,3y8;2,-1,-5,3y9;1,-6,-s,2uh;\
2,0,-5,3ya;1,5,13,3yb;2,-8,-5,3yc;c,n,-k,3yd;6,-6,a,3ye;3,9,-8,3yf;1,-8,i,3yg;2,5,-f,3yh;1,-b,5,3yi;2,1,a,3yj;\
1,5,-i,3yk;2,1,c,3yl;a,-1,-1i,3ym;d,-d,-f,3yn;3,a,5,3yo;3,-8,5,3yp;3,3,4,3yq;3,5,f,3yr;1,-3,-9,3ys;2,5,-1,3yt;\
2,6,-6,3yu;24,-q,-z,3yv;p,-4,f,3yw;1,c,-t,3yx;2,-n,y,3yy;1,3,-b,3yz;2,1,h,3z0;1,h,-11,3z1;2,-a,h,3z2;\
n,-g,0,3z3;f,-5,m,3z4;5,4,-a,3z5;8,-3,-4,3z6;3,7,f,3z7;3,1,-n,3z8;1,-8,i,3z9;2,8,-8,3za;a,-d,2,3zb;9,3,-2,3zc;\
1,-2,3,3w3;9u,1z,1x,3zd;2,2,-3,3zd;2,-2,1,3zd;2,-4,-1,3zd;2,8,3,3zd;1c,8,d,3ze;5,-a,-l,3zf;9,0,-d,3zg;\
7,6,-9,3zh;5,-f,k,2dm;5,g,1,3zi;5,-s,h,3zj;3,x,h,3zk;3,-m,-m,3zl;2,m,-a,3zm;1,4,b,3zn;2,-5,g,3zo;1,2,-c,3zp;\
2,-7,-9,3zq;1,-1,-k,3zr;2,3,p,3zs;1,2,-4,3zt;2,-o,-5,3zu;1,-1,b,3zv;2,p,-w,3zw;1,3,t,3zx;2,-1,-l,3zy;\
1,-2,10,3sf;2,-p,-i,3zz;1,3,0,400;2,p,1,401;1,-3,-5,402;x,-c,7,403;2,0,0,403;h,-8,2,1qc;7,-a,6,404;7,9,6,405;\
5,-3,-8,2qr;6,h,2,406;3,-2,2,407;3,-r,-1,2au;3,j,5,408;3,-9,-7,409;3,-4,9,40a;1,g,-8,3qx;2,-q,3,40b;1,6,6,40c;\
2,-3,-2,40d;1,d,6,40e;2,-8,-6,40f;d,q,b,40g;j,-3,d,40h;4,-6,-a,40i;5,8,-9,40j;3,-6,m,40k;1,c,2,40l;2,-b,-q,40m;\
1,3,5,40n;2,-9,k,40o;1,d,-2,40p;2,-d,-b,40q;1,g,g,40r;2,0,-8,40s;1,-6,5,3ty;2,-6,-8,40t;1,4,-9,40u;2,1,o,40v;\
1,5,-g,40w;2,-2,-1,40x;1,-4,9,40y;2,-7,-f,2vn;1,c,j,2w6;13,b,2,40z;8,-1,-7,410;5,4,e,411;3,-6,-k,412;\
3,8,5,413;2,3,-b,414;1,-3,1,415;2,-8,-1,416;3,8,v,417;1,2,-c,418;2,-5,-d,419;1,-9,g,3qx;2,e,2,41a;1,-8,-n,41b;\
2,8,x,2s1;3,0,-p,41c;1,2,-7,41d;1z,1,-j,41e;2,1,2,41e;2,-1,-1,41e;f,-9,6,41f;5,3,-3,41g;5,0,-g,41h;4,c,9,41i;\
4,-5,-5,41j;3,-1,-d,41k;3,2,18,41l;3,0,-d,41m;3,-f,5,41n;1,5,-3,41o;g,-x,-1r,41p;d,-5,1,41q;4,g,9,41r;\
3,-5,-1,41s;1,0,5,41t;2,-c,-b,41u;1,6,c,41v;2,3,5,41w;1,-6,-r,41x;2,-6,c,41y;1,b,c,41z;2,-6,-b,420;1,1,-8,421;\
2,-4,8,422;jq,3h,3v,423;21,0,0,423;1,0,0,423;5,2,-1,423;1,-2,0,423;2,4,4,423;8,-3,-4,423;6,1,-1,423;2,5,-5,423;\
2,-6,2,423;2,-1,-1,423;8,-1,2,423;2,-1,1,423;2,2,3,423;6,-3,-5,423;2,-1,1,423;2,-3,0,423;2,7,3,423;4,-1,1,423;\
2,0,1,423;8,-3,0,423;2,1,4,423;2,-2,0,423;2,1,3,423;3,3,-7,423;2,0,3,423;2,2,3,423;7,0,-5,423;2,1,3,423;\
m,-3,-i,424;5,-5,15,2op;4,3,-14,425;8,-7,j,426;7,3,6,427;5,k,4,428;5,-h,-p,429;5,7,o,42a;4,-1,-11,42b;\
3,-c,18,42c;3,k,-h,42d;9,-8,6,42e;3,-7,-v,42f;5,9,-a,42g;5,-o,19,42h;3,r,-z,42i;5,-g,z,42j;4,-4,-c,42k;\
3,8,-17,42l;3,-a,1o,42m;5,k,-4,42n;3,-b,5,42o;3,1,-1g,42p;1,2,7,42q;2,4,-k,42r;1,6,i,42s;2,-6,-o,42t;\
3z,1,15,2de;1,4,-4,2de;2,-3,4,2de;1,1,-4,2de;2,1,-2,2de;7w,9,7,42u;2,1,2,42u;2,0,-6,42u;2,-5,3,42u;g,2,-b,42v;\
3,4,o,42w;3,0,-7,42x;3,5,-2,42y;2,-4,-l,42z;1,-4,0,430;2,5,j,431;2,3,7,432;1,-3,-m,433;2,0,4,434;1,1,g,435;\
2,-1,-7,436;1,-4,-n,31b;2,7,u,437;r,-z,-4,438;s,-5,c,26a;7,-7,4,439;5,0,-h,43a;5,-e,y,43b;3,d,-18,43c;\
3,-9,u,43d;3,4,-9,43e;3,b,-h,43f;3,3,a,43g;1,-c,-3,43h;2,j,-e,43i;i,h,13,43j;a,0,f,43k;3,5,-9,43l;4,-6,h,43m;\
3,-5,-k,43n;3,4,g,43o;3,3,-f,43p;2,9,j,3ik;1,-i,4,43q;2,3,-e,43r;1,4,-2,43s;2,6,3,43t;1,-5,-8,43u;2,0,3,43v;\
1,9,-3,43w;2,-4,f,43x;2,-6,8,43y;8,p,-3,43z;i,-6,8,440;3,8,-l,441;3,-2,w,442;1,-7,-v,443;2,-5,d,444;2,7,-k,445;\
1,-5,c,446;2,g,b,447;c,-9,-1g,399;e,-1,-p,448;5,7,11,449;2,-e,7,44a;3,7,-z,44b;2,6,18,44c;3,0,-s,44d;\
2,9,b,44e;2,-i,-o,44f;2,1,7,44g;2,-7,n,44h;3,4,-u,43h;3,j,16,44i;2,-5,-8,44j;1,8,-4,44k;2,-i,3,44l;1,0,-17,44m;\
2,6,f,44n;1,-7,5,2bo;2,-3,t,44o;1,7,-h,44p;2,-5,-1,44q;1,3,3,2p6;2,-2,-7,44r;1,6,7,44s;2,7,2,44t;1,-7,-7,44u;\
2,-c,d,44v;2,8,-b,44w;18,-d,-1h,44x;p,-8,-j,44y;5,h,5,44z;5,-c,o,450;4,-7,1,451;4,c,-9,452;3,-b,2,453;\
1,e,-b,454;2,1,h,455;1,-8,-h,456;2,-4,-l,457;1,b,10,458;2,-1,-6,459;1,-9,e,45a;2,-5,-13,45b;1,5,a,45c;\
2,9,4,45d;1,8,p,45e;2,-5,-z,45f;1,-6,-6,45g;2,b,k,45h;1,-6,4,45i;2,7,-h,45j;1,-b,1,45k;2,7,s,45l;1,2,-7,45m;\
2,-d,9,3x2;x,-q,-f,45n;j,8,-14,45o;9,-v,d,45p;5,9,2,45q;5,i,19,45r;4,-6,-1,45s;3,-4,-s,45t;5,-8,6,2hk;\
3,9,r,45u;3,5,-16,45v;2,0,y,45w;3,0,-1g,45x;3,-2,1a,b6;1,f,-1g,3cc;2,-i,p,45y;1,b,s,3hy;2,-3,-11,45z;\
1,c,-1,460;2,-m,q,461;1,-a,-a,462;2,m,-7,463;1,-k,1,464;2,a,-d,465;1,-e,a,466;2,x,d,467;1,1,-p,468;2,-a,-7,469;\
1,2,c,46a;2,-7,-f,46b;1,5,y,46c;2,9,-f,46d;1,-16,0,46e;2,z,-d,46f;1,5,k,46g;2,3,4,46h;1,2,-q,46i;2,-7,11,46j;\
1,-b,8,46k;2,-c,-17,46l;1,-5,8,2r8;2,u,-9,46m;1,-7,14,46n;2,-9,-1a,1qu;1,-9,w,46o;2,-f,-8,46p;1,12,-a,46q;\
2,-e,-6,46r;2,-3,1d,46s;1z,-b,3,46t;7,-8,-g,46u;2,-2,e,46v;1,c,e,46w;2,0,-q,46x;1,-8,h,46y;2,3,-p,3qt;\
1,-4,-3,46z;2,1,k,470;1,c,6,471;2,-8,-w,472;1,a,p,473;2,1,a,474;1,-6,-8,475;2,3,-6,476;1,-7,i,477;2,-5,-s,478;\
1,2,t,479;2,0,-n,47a;1,-4,-h,47b;2,g,j,47c;1,-k,3,47d;2,6,-j,47e;8,-b,17,47f;o,8,6,47g;4,7,1,47h;3,-h,-1,47i;\
2,b,f,47j;2,2,-f,47k;1,-1,-a,47l;2,-i,k,47m;1,l,-1,47n;2,-2,-5,47o;1,-h,-8,47p;2,c,-9,47q;1,2,-2,47r;\
2,-g,j,47s;1,5,-u,47t;2,-2,t,47u;2,-8,9,47v;bj,1q,25,3s4;d,6,-b,47w;5,4,k,47x;3,-c,-6,47y;4,j,-9,47z;\
4,-6,k,480;3,-2,-k,481;3,0,-h,482;1,-9,d,483;2,-2,-d,484;1,-3,v,485;2,j,-o,486;1,-o,o,2h5;2,j,-z,487;\
1,-d,1a,488;2,m,-e,489;1,-e,7,25s;2,6,-b,48a;1,1,-y,48b;2,-p,r,48c;1,f,-c,48d;2,-8,0,3kl;1,o,-5,48e;2,-o,-3,48f;\
1,b,k,48g;2,-g,e,3v0;1,-5,-2,48h;2,d,-g,48i;t,-c,-u,48j;d,-c,s,48k;3,-5,-u,48l;5,-8,3,48m;3,h,-e,48n;\
3,-g,p,48o;3,t,-e,48p;5,-2,-8,48q;2,-6,r,48r;3,-9,0,48s;2,1,-i,2ne;1,8,-5,48t;2,-h,m,3vf;1,f,-8,48u;2,-3,v,36d;\
1,c,-z,48v;2,-9,-3,48w;1g,9,1r,48x;a,3,t,48y;5,-a,-8,48z;3,2,-1,490;3,5,-c,491;2,2,z,492;1,-5,-9,493;\
2,9,-a,494;2,-a,-g,9n;1m,h,0,495;e,-6,-5,496;5,7,t,497;7,8,-q,498;3,-4,5,499;3,1,y,49a;1,-a,-r,49b;2,1,e,49c;\
1,3,-e,49d;2,0,a,49e;1,-3,-t,49f;2,-1,e,49g;1,a,12,49h;2,-9,-1c,49i;1,6,p,49j;2,-a,9,49k;1,e,-l,49l;2,-4,v,49m;\
2,-5,-9,49n;26,p,-t,49o;b,-6,f,49p;7,8,-1b,49q;5,3,v,49r;5,2,-5,49s;5,5,3,49t;6,-3,-x,49u;5,7,m,49v;4,-c,n,49w;\
5,5,-y,49x;3,-j,1m,49y;1,5,-16,49z;2,a,p,4a0;1,-3,7,4a1;2,-7,-k,4a2;1,2,-r,4a3;2,-6,7,2t3;1,o,8,4a4;2,-n,g,4a5;\
1,-2,-b,4a6;2,7,-b,4a7;1,-6,11,4a8;2,e,-y,4a9;1,-a,a,4aa;2,2,o,4ab;1,a,-i,4ac;2,9,-b,4ad;1,-j,5,4ae;2,7,-h,4af;\
1,1,l,4ag;2,-m,b,4ah;1,t,-16,4ai;2,-g,1o,4aj;1,3,-h,4ak;2,-4,-q,4al;8u,-1p,3,4am;2,0,-4,4am;2,-2,1,4am;\
2,0,5,4am;2,1,2,4am;2,4,-4,4am;2,-2,0,4am;e,-4,a,4an;4,-5,-g,4ao;3,4,2,4ap;3,-1,b,4aq;3,3,o,4ar;1,-8,-l,4as;\
2,-5,8,4at;1,f,2,4au;2,-2,-a,4av;1,3,0,4aw;2,-d,2,4ax;1,3,-2,4ay;2,2,4,4az;1,-6,d,4b0;2,-3,-e,4b1;1,a,f,4b2;\
2,-6,-3,4b3;1,c,-i,4b4;2,-b,-1,4b5;2,b,m,4b6;j,a,-p,4b7;5,8,-9,4b8;5,-f,5,4b9;4,f,0,4ba;7,-1,i,4bb;3,-h,-v,4bc;\
3,2,-b,4bd;3,i,o,4be;3,-m,-6,4bf;3,8,-e,4bg;3,2,1o,4bh;3,-1,-o,4bi;3,-1,-5,4bj;3,2,-13,4bk;1,0,1d,4bl;\
2,-3,a,4bm;1,-3,-1d,4bn;2,8,1,4bo;1,3,6,4bp;2,-3,1l,4bq;1,-6,-1i,4br;2,1,-5,4bs;1,b,13,4bt;2,-b,a,40x;\
1,8,-a,3z2;2,3,3,4bu;1,-7,-14,4bv;2,-3,d,4bw;2,6,u,4bx;32,-m,-1g,4by;h,-a,-4,4bz;7,-1,-8,4c0;3,9,-c,4c1;\
3,6,4,4c2;3,-6,o,4c3;1,3,-e,4c4;2,-7,m,2bo;1,7,-e,4c5;2,-g,3,11p;1,8,-p,4c6;2,f,h,4c7;1,-n,f,4c8;2,0,-c,4c9;\
2,c,g,4ca;2,-g,-i,4cb;1,0,7,4cc;1i,1e,24,4cd;d,-4,-e,4ce;b,c,w,4cf;7,-d,2,4cg;5,k,-f,4ch;4,-c,q,4ci;2,-b,-w,4cj;\
3,f,r,4ck;4,-a,d,4cl;2,n,-1b,20v;2,-n,h,4cm;2,-4,2,4cn;2,2,y,4co;1,-5,-b,4cp;2,f,-i,4cq;1,-9,h,4cr;2,-2,-h,4cs;\
1,f,-9,4ct;2,-c,f,4cu;1,0,5,4cv;2,7,-v,4cw;1,-4,-7,4cx;2,0,x,2dg;1,-1,-c,4cy;2,d,-g,4cz;1,-j,-1,2w2;2,b,-6,4d0;\
1,f,9,4d1;2,-f,5,4d2;1,-1,9,49m;2,-1,-9,4d3;2,-a,6,4d4;et,-1m,20,4d5;2,2,-5,4d5;2,-2,1,4d5;f,8,m,4d6;\
9,-p,-w,4d7;5,x,t,4d8;7,-12,-t,4d9;6,1a,o,4da;3,-t,-n,4db;5,-6,-d,4dc;3,t,1k,4dd;5,-13,-1j,4de;5,7,d,4df;\
5,t,7,4dg;3,-f,r,4dh;3,3,c,4di;3,2,-13,20v;3,5,7,4dj;2,6,n,4dk;3,-b,-m,4dl;3,5,4,4dm;3,-h,-7,4dn;3,5,j,4do;\
3,j,-c,4dp;3,-c,1,4dq;1,-l,-13,3i4;2,t,1t,4dr;1,-14,-1s,4ds;2,16,w,4dt;1,8,i,4du;2,3,d,4dv;1,-1,-i,4dw;\
2,-1b,-x,4dx;1,2,-f,4dy;2,1g,1a,4dz;1,-17,-g,4e0;2,m,-4,4e1;3,a,6,4e2;1,9,o,4e3;2,-6,-l,4e4;1,-g,-5,4e5;\
2,c,-6,4e6;1,-9,10,4e7;2,-10,-1s,4e8;1,c,j,4e9;2,x,5,4ea;14,k,-j,4eb;i,6,c,4ec;7,5,-10,4ed;5,-b,9,4ee;\
5,7,0,4ef;5,3,c,4eg;1,-a,-g,4eh;2,f,q,4ei;1,-k,-c,4ej;2,e,-5,4ek;1,5,-2,4el;2,-c,t,4em;1,-9,-c,4en;2,1,9,4eo;\
1,e,-15,4ep;2,-3,t,4eq;1,0,-h,4er;2,8,-f,4es;2,-f,11,4et;1a,-7,-1r,4eu;c,3,c,4ev;3,-8,-9,4ew;3,0,-k,4ex;\
3,c,y,4ey;3,-h,-m,4ez;3,6,m,4f0;2,k,-k,4f1;1,-a,-7,4f2;2,6,g,4f3;1,-b,-e,4f4;2,b,a,4f5;1,-g,-6,3nm;2,i,j,2bd;\
1,-2,-3,4f6;2,-5,-e,4f7;1,c,g,4f8;2,1,-5,4f9;1,-a,2,4fa;2,0,8,pw;1,-i,-c,4fb;2,c,-4,4fc;1,3,k,4fd;2,-9,-10,4fe;\
1,5,3,3qd;2,i,s,4ff;1,-6,-9,4fg;2,-b,f,2zr;1,d,-f,4fh;2,-a,-5,34b;2,5,m,4fi;q,-x,-e,4fj;e,-a,-6,4fk;5,-1,j,4fl;\
4,7,4,4fm;3,7,-l,4fn;5,-d,9,4fo;1,8,-d,4fp;2,-5,w,22q;8,i,-5,4fq;m,6,8,4fr;5,-l,n,4fs;7,n,l,2oh;5,-g,-12,4ft;\
5,7,3,4fu;5,-m,h,4fv;5,2,-c,4fw;4,z,-m,4fx;3,-h,u,4fy;5,9,g,oq;5,8,2,4fz;4,-i,-1p,4g0;4,c,h,4g1;1,-c,-1,4g2;\
2,-6,13,4g3;1,c,-k,bn;2,-8,a,4g4;1,-2,-s,4g5;2,1,z,4g6;1,i,3,4g7;2,-h,3,4g8;1,h,-z,4g9;2,-9,h,4ga;1,-u,0,4gb;\
2,i,-3,4gc;1,h,11,4gd;2,-c,-z,4ge;1,c,e,4gf;2,-i,-k,4gg;1,h,8,4gh;2,-1,-10,4gi;1,-8,g,36a;2,d,1g,4gj;\
1,-b,-1a,4gk;2,b,-m,4gl;1,-2,6,4gm;2,-g,-4,4gn;1,6,-1,4go;3,e,1p,4gp;2,0,0,4gp;1,-8,-1q,4gq;2,3,r,4gr;\
1,-1,g,4gs;2,-g,-z,4gt;1,-6,y,4gu;2,a,-e,4gv;2,7,i,4gw;ch,49,-3q,23z;2,0,-2,23z;2,-2,1,23z;1w,-d,m,4gx;\
b,8,-a,4gy;8,8,-x,4gz;7,-b,o,4h0;5,6,-w,4h1;7,9,2,4h2;7,-b,t,4h3;7,6,-i,4h4;6,-h,k,4h5;5,-5,-6,4h6;5,3,b,4h7;\
5,7,9,fd;3,7,-o,4h8;3,6,-p,4h9;1,4,i,3cs;2,-9,h,4ha;1,9,-3,4hb;2,-5,8,4hc;1,-m,8,4hd;2,s,-10,4he;1,-5,d,4hf;\
2,-3,-5,4hg;1,8,-c,4hh;2,-8,11,4hi;1,-m,-7,4hj;2,k,-o,4hk;2,-h,10,4hl;e,8,-v,4hm;k,5,-7,4hn;1,-8,c,4ho;\
2,-1,-f,4hp;1,3,g,4hq;2,-5,-5,4hr;2f,-3,-z,4hs;a,0,-7,4ht;3,0,l,4hu;7,6,-9,4hv;3,-d,-b,4hw;3,e,o,4hx;\
3,6,-7,4hy;1,-3,3,4hz;2,-4,-3,4i0;1,-c,-l,4i1;2,6,i,4i2;1,4,5,4i3;2,-1,-2,4i4;1,7,-9,4i5;2,-d,8,4i6;2,6,-3,4i7;\
23,-i,6,4i8;1,-1,-2,4i8;2,1,2,4i8;1,0,2,4i8;c,a,7,4i9;3,-7,-6,4ia;3,-4,e,4ib;3,-7,3,4ic;4,-2,-g,4id;5,2,r,4ie;\
4,n,-f,4if;3,-b,4,4ig;3,-6,-s,4ih;2,-2,-3,4ii;1,-6,-4,4ij;2,k,11,4ik;1,-f,-r,4il;2,-1,-8,29r;1,c,o,4im;\
2,2,-c,4in;1,-6,-4,4io;2,a,7,4ip;1,-h,-8,4iq;2,0,z,4ir;1,-7,3,3kl;2,7,0,4is;1,j,-p,4it;2,-i,-e,4iu;1,b,-1,4iv;\
2,-k,x,4iw;1,6,-1e,4ix;2,1,z,4iy;2,-8,5,4iz;2o,j,10,4j0;h,4,-9,4j1;b,-g,x,4j2;9,c,-3,4j3;7,6,-b,4j4;7,-b,7,4j5;\
5,-e,h,4j6;5,a,-o,4j7;3,7,-d,4j8;1,4,-4,4j9;2,-6,-b,4ja;1,-1,2,4jb;2,-9,u,3j7;1,e,-12,4jc;2,-c,p,4jd;\
1,4,5,4je;2,i,7,4jf;1,-9,1,4jg;2,-4,-11,4jh;1,-6,1u,4ji;2,7,-1o,4jj;1,0,1g,4jk;2,-5,-1b,4jl;1,4,k,4jm;\
2,-j,e,4jn;1,f,-v,4jo;2,f,n,4jp;1,0,-a,4jq;2,-6,-i,4jr;9e,-d,-2y,4js;2,-1,-1,4js;1,1,4,4js;2,2,-2,4js;\
1f,2,-2,4jt;3,h,-8,4ju;4,-c,n,4jv;4,-g,-4,4jw;3,b,-3,4jx;3,-2,-d,4jy;3,0,i,4jz;3,t,-11,4k0;3,-10,x,4k1;\
3,-8,-z,4k2;3,b,m,4k3;3,-4,-a,4k4;4,b,1j,4k5;3,p,-19,4k6;1,-13,i,49b;2,j,-h,4k7;1,-2,4,4k8;2,5,-j,4k9;\
1,-t,-a,4ka;2,a,0,4kb;1,-3,17,4kc;2,5,-1h,4kd;1,-3,11,4ke;2,-5,-14,4kf;1,q,x,4kg;2,-9,c,2zf;1,1,-4,4kh;\
2,9,-g,4ki;1,-9,19,4kj;2,2,-12,4kk;1,-8,-7,4kl;2,-e,6,2ne;1,i,3,4km;2,-a,c,4kn;1,w,-k,4ko;2,-12,9,4kp;\
1,p,7,4kq;2,-e,-r,4kr;1,e,l,4ks;2,4,-3,4kt;1,-k,-b,2nr;2,e,1f,4ku;1,-3,-1c,4kv;2,g,e,4kw;1,-l,-8,4kx;\
2,-h,-7,4ky;1,c,7,1yz;2,g,z,4kz;1,-5,h,4l0;2,4,-11,4l1;g,d,d,1di;9,-1,j,4l2;7,-4,-p,4l3;6,n,f,4l4;5,-b,-2,4l5;\
5,-5,-2,4l6;3,-a,-f,4l7;3,c,1,4l8;4,-1,n,4l9;3,-9,4,4la;4,4,1,4lb;4,c,-4,4lc;1,-7,-q,4ld;2,5,7,4le;1,-8,f,4lf;\
2,0,-r,4lg;1,2,r,4lh;2,4,2,4li;2,-1,-5,4lj;12,4,j,4lk;b,-5,-6,4ll;4,g,4,4lm;5,e,8,4ln;5,-i,-b,4lo;4,-4,j,4lp;\
3,2,-1,4lq;3,2,-9,4lr;3,g,-b,4ls;3,-6,e,4lt;3,3,-3,4lu;3,-j,1,4lv;1,c,d,4lw;2,3,-6,4lx;2,-k,-a,4ly;29,6,-13,4lz;\
f,7,g,4m0;7,-3,-8,4m1;4,3,-q,4m2;3,-7,a,4m3;3,-2,7,2zb;2,8,-4,4m4;2,1,6,4m5;1,-5,3,4m6;2,-6,-1,4m7;q,e,i,4m8;\
8,8,2,34b;1,-9,4,4m9;4,5,-l,4ma;1,-2,6,4ma;f1,-1m,-37,4mb;2,-2,1,4mb;2,0,0,4mb;2,2,4,4mb;2,1,-2,4mb;2,-1,-5,4mb;\
2,-1,1,4mb;2,-2,2,4mb;37,-b,c,4mc;5,c,-i,4md;5,5,0,4me;6,-s,x,4mf;3,n,-m,4mg;4,8,-3,4mh;3,4,-e,4mi;3,-b,l,4mj;\
2,4,-2,4mk;2,-i,-7,4ml;2,8,-3,4mm;2,3,7,4mn;1,-4,-n,4mo;2,-h,w,4mp;2,y,1,4mq;2,-11,-7,4mr;1,8,-d,4ms;\
2,c,c,4mt;1,g,h,4mu;2,-c,-y,30r;1,a,1,4mv;2,-j,o,4mw;1,-4,-8,4mx;2,-5,1,4my;1,a,-b,4mz;2,-9,p,4n0;1,n,-12,4n1;\
2,5,d,4n2;1,6,c,4n3;2,-h,-v,4n4;1,4,b,4n5;2,c,-2,4n6;1,-q,6,1gg;2,8,-2,4n7;1,-4,0,4n8;2,f,j,4n9;1,1,-n,4na;\
2,-2,6,4nb;1,-b,-j,4nc;2,d,1a,4nd;1,-6,-18,1jy;2,b,j,4ne;1,-z,a,4nf;2,-6,-3,4ng;1,l,7,4nh;2,4,1,4ni;1,j,-h,4nj;\
2,-6,-1,4nk;1,-9,-e,4nl;2,8,x,4nm;1,-b,-o,2np;2,3,5,4nn;2,2,2,4no;j,-6,p,4np;2,0,4,4nq;c,b,7,4nr;2,-2,-3,4ns;\
3,-4,-3,4nt;3,-f,-2,4nu;2,2,2,4nv;4,3,9,4nw;2,0,0,4nx;2,1,-4,4ny;3,8,d,4nz;2,-3,-2,4o0;2,6,2,4o1;2,-2,-c,4o2;\
1q,o,0,4o3;1,1,1,4o3;2,-2,-3,4o3;d,1,v,4o4;3,-6,-16,4o5;7,-9,n,4o6;3,9,-10,6a;3,7,y,4o7;3,2,-9,4o8;5,7,u,4o9;\
3,-8,-y,4oa;5,-4,a,4ob;6,-2,x,4oc;3,-2,-6,4od;5,-1,c,4oe;3,b,-a,4of;2,b,-l,4og;2,-9,-m,4oh;1,5,t,4oi;\
2,-e,-p,4oj;1,l,y,4ok;2,-8,d,4ol;1,-n,-q,4om;2,6,3,4on;1,2,p,4oo;2,7,-1h,4op;1,-3,l,4oq;2,1,-j,4or;1,-4,4,4os;\
2,-2,c,4ot;1,-6,-9,4ou;2,-5,9,4ov;2,3,b,4ow;1,3,k,4ox;2,-7,-m,4oy;1,v,-l,4oz;2,-7,r,4p0;1,-c,-p,4p1;2,0,12,4p2;\
1,-6,-1a,4p3;2,7,b,4p4;1,5,1,4p5;2,k,u,4p6;1,-t,-n,4p7;2,6,a,4p8;1,8,-g,4p9;2,-d,-f,4pa;1,d,-9,4pb;2,-h,e,4pc;\
2,a,u,4pd;25,u,-q,4pe;2,1,4,4pf;d,-3,m,4pg;2,1,-3,30g;5,c,-e,4ph;2,-1,0,4pi;5,4,-7,4pj;2,3,-5,4pk;3,3,-3,4pl;\
3,-c,-e,4pm;1,0,j,4pn;2,4,-8,4po;1,-9,-b,4pp;2,3,9,4pq;t,-i,-2,4pr;e,5,c,4ps;3,2,-l,4pt;3,0,9,4pu;3,-8,m,4pv;\
3,-4,-h,4pw;3,0,-b,4px;3,7,a,4py;3,-2,-g,4pz;1,8,m,4q0;1,-d,-m,4q1;2,-4,-3,4q2;2,3,e,4q3;8,-9,-10,4q4;\
g,-9,6,4q5;9,g,c,4q6;7,j,-a,4q7;3,7,c,4q8;1,-k,-x,4q9;2,-3,7,4qa;1,-g,g,4qb;2,g,-n,4qc;1,d,w,4qd;1,-q,-c,4qe;\
2,a,-4,4qf;1,-8,5,4qg;2,f,-h,4qh;1,l,f,4qi;2,-11,-c,4qj;1,p,f,4qk;2,-7,-i,4ql;1,b,o,4qm;2,-n,-l,4qn;1,i,l,4qo;\
2,-a,-8,4qp;2,9,-b,4qq;h,-r,-a,4qr;c,-e,3,4qs;5,l,-d,4qt;1,-k,n,21x;2,1,-l,4qu;1,-5,e,4qv;2,4,-a,4qw;\
1,1,7,4qx;2,0,4,4qy;1,d,-m,1xs;2,-7,f,4qz;1,b,-5,4r0;2,-6,-1,4r1;1,-8,c,4r2;2,-1,-4,4r3;1,-5,-d,4r4;2,b,l,uw;\
1,-f,-6,4r5;2,a,6,4r6;2,d,-o,4r7;i,-r,8,4r8;f,1,1,4r9;4,-2,-j,25s;4,-8,j,4ra;1,g,-c,4rb;2,-9,-8,4rc;1,4,6,4rd;\
2,1,6,4re;1,0,5,4rf;2,-1,-8,4rg;d,-l,u,4rh;j,5,-5,4ri;3,-e,-2,4rj;3,d,b,4rk;3,6,-2,4rl;3,-5,-d,4rm;3,5,4,4rn;\
1,-5,k,4ro;2,-j,-f,4rp;l,6,8,4rq;a,-1,d,4rr;3,-1,d,4rs;3,-7,-b,4rt;3,9,-a,4ru;eo,34,2g,4rv;1,-1,0,4rv;\
1,0,0,4rv;1,-3,-e,43i;e,9,a,4rw;3,-2,-e,4rx;6,-b,k,4ry;1,c,-c,4rz;5,4,g,4s0;f,3,-w,4s1;d,-2,d,4s2;3,1,-s,4s3;\
3,6,i,4s4;3,1,-5,4s5;1,-3,-5,4s6;k,-m,6,4s7;d,-d,8,4s8;1,5,-7,4s9;3,g,-p,4sa;5,1,k,4sb;7,-k,r,4sc;e,7,-4,4sd;\
3,-m,8,4se;3,p,r,4sf;1,0,-a,4sg;2,-f,-f,4sh;4,8,f,4si;5,0,8,4sj;f,p,-5,4sk;1,-1,2,4sk;7,-9,a,4sl;3,9,-4,4sk;\
4,-5,4,4sm;3,-4,-i,4rv;3,3,3,4sk;2,9,-3,4sn;8,-n,v,4so;f,4,7,4sp;4,-1,9,4sq;1,7,-g,4sr;2,-3,-9,4ss;9e,15,-3,4st;\
1,2,2,4st;1,0,-2,4st;1,3,1,4st;2,-2,-3,4st;1,-2,2,4st;1,3,-4,4st;1,-4,-1,4st;2,1,5,4st;1,0,0,4st;1,-2,1,4st;\
1,2,-1,4st;1,0,0,4st;1,0,3,4st;1,6,-m,4su;2,-d,q,4sv;2f,h,-g,4sw;3,-f,-4,4sx;3,f,j,4sy;3,-6,5,4sz;34,-j,-c,4t0;\
g,-8,6,4t1;4,1,-r,4t2;1,-1,0,4t2;3,c,o,4t3;4,-a,-i,4t4;2d,l,1a,4t5;2,0,-1,4t5;2,1,0,4t5;1,-1,-9,4t6;a,-6,5,4t7;\
1,e,2,4t8;2,-c,d,4t9;3,-8,-9,4ta;4,0,-f,4tb;1q,j,t,4tc;8,4,b,4td;2k,4,-10,4te;f,7,3,4tf;3,-6,d,4tg;3,7,-y,4th;\
3,-5,-9,4ti;2,3,16,4tj;2,6,-r,4tk;1w,c,-o,4tl;1,-1,e,4tm;6,-9,-p,4tn;5,-1,i,4to;g,o,-e,4tp;1,-3,-a,1b6;\
h,-1,-d,4tq;3,8,5,4tr;4,-d,-3,4ts;3,e,q,4tt;3,-a,4,4tu;3,d,-b,4tt;1d,-1o,-1a,4tv;2,-5,-4,4tw;1,9,n,4tx;\
6,7,-h,4ty;4,5,-b,4tz;1,-8,-1,4u0;3,-9,-8,4u1;3,-4,-b,4u2;5,-4,y,4u3;4,3,5,34t;2,4,-1,4u4;j,-1,t,4u5;\
2,2,3,4u6;b,-4,-e,4u7;5,-c,g,4u8;2,3,-6,4u9;4,5,-n,4ua;3,-4,d,4ub;3,-6,3,4uc;1e,11,2,4ud;8,1,g,4ue;3,-7,-4,4uf;\
g,e,-v,4ug;2,-1,-e,4uh;a,-9,d,4ui;2,3,-f,4uj;3,-2,q,4uk;3,9,c,4ul;2,5,-9,4um;2,-8,-2,4un`,
};

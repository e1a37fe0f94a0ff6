// Written by scripts/postcodes.ts.

import type { Packed } from "../geo.ts";

/**
 * Holds the Swiss place data as one constant of long strings, which are plain data until something
 * unpacks them. Names and abbreviations are separated by a bar, entries by a semicolon and the
 * fields of an entry by a comma; a few entries have four fields where others have five. The
 * backslash at the end of a line continues the string, so no line break gets into the data; with a
 * space after it, space and break would both become part of a value. A comment inside the
 * backticks would become data too.
 */
export const plzDataCH: Packed = {
  n: `Lausanne|Prilly|Pully|Renens VD|Chavannes-près-Renens|Crissier|Ecublens VD|St-Sulpice VD|Denges|Lonay|\
Préverenges|Villars-Ste-Croix|Bussigny|Mex VD|Romanel-sur-Lausanne|Cheseaux-sur-Lausanne|Boussens|Bournens|\
Sullens|Etagnières|Bercher|Echallens|Dommartin|Assens|Sugnens|Fey|Ogens|Rueyres|Oppens|Le Mont-sur-Lausanne|\
Cugy VD|Morrens VD|Froideville|Villars-Tiercelin|Peney-le-Jorat|Villars-Mendraz|Sottens|Chapelle-sur-Moudon|\
Epalinges|Les Monts-de-Pully|Puidoux|Chexbres|Forel (Lavaux)|Savigny|Ferlens VD|Servion|Essertes|Les Cullayes|\
Montpreveyres|Corcelles-le-Jorat|Mézières VD|Carrouge VD|Vulliens|Ropraz|La Croix (Lutry)|Grandvaux|Belmont-sur-Lausanne|\
La Conversion|Paudex|Lutry|Cully|Riex|Epesses|Morges|Echichens|St-Saphorin-sur-Morges|Colombier VD|Vullierens|\
Cottens VD|Grancy|Bremblens|Romanel-sur-Morges|Aclens|Gollion|Monnaz|Vaux-sur-Morges|Clarmont|Reverolle|\
Tolochenaz|Lully VD|Vufflens-le-Château|Denens|Bussy-Chardonney|Sévery|Pampigny|Apples|Ballens|Bière|\
Mollens VD|Montricher|L'Isle|Berolle|St-Prex|Etoy|Buchillon|Allaman|Perroy|Lussy-sur-Morges|Villars-sous-Yens|\
Yens|Aubonne|Bougy-Villars|Féchy|Montherod|Lavigny|St-Livres|Rolle|Gilly|Bursins|Luins|Mont-sur-Rolle|\
Essertines-sur-Rolle|St-Oyens|Gimel|Saubraz|Dully|Gland|Prangins|Genève|Grand-Lancy|Petit-Lancy|Vernier|\
Cointrin|Meyrin|Le Grand-Saconnex|Le Lignon|Les Avanchets|Vésenaz|Cologny|Chêne-Bougeries|Chêne-Bourg|\
Thônex|Carouge GE|Plan-les-Ouates|Conches|Confignon|Bernex|Vessy|Cartigny|Avully|Collex|Puplinge|Satigny|\
Presinge|Choulex|Collonge-Bellerive|Corsier GE|Anières|Hermance|Gy|Meinier|Vandoeuvres|Jussy|Veyrier|\
Troinex|La Croix-de-Rozon|Perly|Nyon|Marchissy|Eysins|Crassier|St-Cergue|La Cure|Duillier|Vich|Begnins|\
Bassins|Trélex|Givrins|Genolier|Arzier-Le Muids|Signy|Chéserex|Gingins|Borex|La Rippe|Chavannes-de-Bogis|\
Russin|La Plaine|Chancy|Athenaz (Avusy)|Soral|Laconnex|Aire-la-Ville|Versoix|Commugny|Chambésy|Bellevue|\
Genthod|Mies|Coppet|Founex|Céligny|Crans VD|Vufflens-la-Ville|Penthaz|Cossonay-Ville|Penthalaz|Daillens|\
Lussery-Villars|La Chaux (Cossonay)|Eclépens|Ferreyres|La Sarraz|Chevilly|Orny|Pompaples|Arnex-sur-Orbe|\
Croy|Romainmôtier|Premier|Vaulion|Juriens|Bretonnières|Vallorbe|Ballaigues|L'Orient|Le Pont|Les Charbonnières|\
L'Abbaye|Le Lieu|Les Bioux|Le Sentier|Le Brassus|Orbe|Agiez|Bofflens|Montcherand|L'Abergement|Les Clées|\
Lignerolle|Valeyres-sous-Rances|Bavois|Chavornay|Corcelles-sur-Chavornay|Penthéréaz|Goumoens-la-Ville|\
Oulens-sous-Echallens|Yverdon-les-Bains|Cuarny|Pomy|Cronay|Donneloye|Prahins|Chanéaz|Thierrens|Valeyres-sous-Ursins|\
Orzens|Molondin|Pailly|Essertines-sur-Yverdon|Vuarrens|Fiez|Fontaines-sur-Grandson|Grandson|Villars-Burquin|\
Champagne|Onnens VD|Concise|Bonvillars|Provence|Giez|Orges|Vugelles-La Mothe|Belmont-sur-Yverdon|Suchy|\
Ependes VD|Essert-Pittet|Treycovagnes|Suscévaz|Mathod|Rances|Montagny-près-Yverdon|Valeyres-sous-Montagny|\
Champvent|Vuiteboeuf|Baulmes|Ste-Croix|Les Rasses|Bullet|L'Auberson|Yvonand|Rovray|Chavannes-le-Chêne|\
Cheyres|Estavayer-le-Lac|Font|Châbles FR|Autavaux|Cugy FR|Montet (Broye)|Aumont|Nuvilly|Vuissens|Murist|\
Vucherens|Moudon|Chavannes-sur-Moudon|Hermenches|Bussy-sur-Moudon|Villars-le-Comte|Curtilles|Lucens|Granges-près-Marnand|\
Marnand|Henniez|Forel-sur-Lucens|Villeneuve FR|Surpierre|Cheiry|Payerne|Fétigny|Ménières|Sassel|Combremont-le-Grand|\
Combremont-le-Petit|Champtauroz|Treytorrens (Payerne)|Bussy FR|Rueyres-les-Prés|Grandcour|Gletterens|\
Chevroux|Vers-chez-Perrin|Trey|Châtonnaye|Sédeilles|Villarzel|Corcelles-près-Payerne|Dompierre FR|Domdidier|\
Missy|St-Aubin FR|Delley|Portalban|Avenches|Villarepos|Villars-le-Grand|Salavaux|Vallamand|Montmagny|\
Cudrefin|Chabrey|Faoug|Palézieux|Oron-le-Châtel|St-Martin FR|Oron-la-Ville|Le Crêt-près-Semsales|Ecoteaux|\
Maracon|Granges (Veveyse)|Bossonnens|Attalens|Remaufens|Châtel-St-Denis|Les Paccots|Semsales|La Verrerie|\
Sâles (Gruyère)|Romanens|Vaulruz|Vuadens|Bulle|Riaz|Marsens|La Roche FR|La Tour-de-Trême|Broc|Charmey (Gruyère)|\
Morlon|Sorens|Gumefens|Avry-devant-Pont|Le Bry|Echarlens|Corbières|Hauteville|Pont-la-Ville|Villarvolard|\
Botterens|Crésuz|Cerniat FR|Jaun|Abländschen|Rossinière|Rougemont|Château-d'Oex|Le Pâquier-Montbarry|\
Gruyères|Estavannens|Grandvillard|Enney|Albeuve|Ursy|Promasens|Vuarmarens|Vauderens|Chavannes-les-Forts|\
Prez-vers-Siviriez|Siviriez|Villaraboud|Romont FR|Billens|Prévonloup|Brenles|Mézières FR|Villariaz|Grangettes-près-Romont|\
Vuisternens-devant-Romont|Sommentier|Le Châtelard-près-Romont|Villaz-St-Pierre|Villarimboud|Massonnens|\
Villarsiviriaux|Villarlod|Vuisternens-en-Ogoz|La Joux FR|Porsel|Fribourg|Tafers|St. Antoni|Heitenried|\
Alterswil FR|Plaffeien|St. Ursen|Rechthalten|Brünisried|Corminboeuf|Misery|Bourguillon|Marly|Le Mouret|\
Posieux|Farvagny-le-Grand|Corpataux|Rossens FR|Ecuvillens|Ependes FR|Arconciel|Treyvaux|Tentlingen|Giffers|\
St. Silvester|Plasselb|Sangernboden|Neyruz FR|Cottens FR|Autigny|Chénens|Lentigny|Prez-vers-Noréaz|Corserey|\
Torny-le-Grand|Middes|Villars-sur-Glâne|Matran|Corjolens|Onnens FR|Noréaz|Givisiez|Granges-Paccot|Grolley|\
Léchelles|Cousset|Mannens|Montagny-la-Ville|Belfaux|Pensier|Courtepin|Cressier FR|Sugiez|Môtier (Vully)|\
Praz (Vully)|Lugnorre|Courtaman|Cordast|Jeuss|Salvenach|Courlevon|Courgevaux|Münchenwiler|Vevey|Le Mont-Pèlerin|\
Corseaux|Chardonne|Corsier-sur-Vevey|Jongny|St-Légier-La Chiésaz|Blonay|Les Monts-de-Corsier|Fenil-sur-Corsier|\
La Tour-de-Peilz|Clarens|Chailly-Montreux|Brent|Montreux|Chernex|Glion|Caux|Chamby|Les Avants|Villeneuve VD|\
Noville|Chessel|Rennaz|Roche VD|Yvorne|Leysin|Corbeyrier|Aigle|Les Mosses|Le Sépey|Vers-l'Eglise|Les Diablerets|\
La Forclaz VD|Ollon VD|Collombey|Massongex|Monthey|Choëx|Troistorrents|Val-d'Illiez|Champéry|Morgins|\
Bex|Gryon|Villars-sur-Ollon|Chesières|St-Maurice|Vérossaz|Lavey-Village|Muraz (Collombey)|Vionnaz|Vouvry|\
Bouveret|St-Gingolph|Torgon|Evionnaz|Collonges|Vernayaz|Dorénaz|Charrat|Saxon|Riddes|Ovronnaz|Leytron|\
Saillon|Isérables|La Tzoumaz|Martigny|Martigny-Croix|Salvan|Les Marécottes|Finhaut|Fully|Chemin|Ravoire|\
Trient|Bovernier|Sembrancher|Le Châble VS|Verbier|Orsières|Champex-Lac|Vollèges|Levron|Praz-de-Fort|La Fouly VS|\
Liddes|Bourg-St-Pierre|Versegères|Lourtier|Sion|Chamoson|Ardon|St-Léonard|Vernamiège|Pont-de-la-Morge (Sion)|\
Vétroz|Conthey|Savièse|Fortunau (Ayent)|Bramois|Mase|St-Martin VS|Grimisuat|Anzère|Nax|Arbaz|St-Séverin|\
Erde|Icogne|Lens|Vex|Euseigne|Evolène|Les Haudères|La Sage|Arolla|Hérémence|Thyon|Salins|Les Agettes|\
Veysonnaz|Aproz (Nendaz)|Basse-Nendaz|Haute-Nendaz|Neuchâtel|Auvernier|Colombier NE|Bôle|Areuse|Cortaillod|\
Boudry|Rochefort|Bevaix|Gorgier|St-Aubin-Sauges|Chez-le-Bart|Montalchez|Vaumarcus|Peseux|Corcelles NE|\
Cormondrèche|Montmollin|Valangin|Boudevilliers|Fontaines NE|Fontainemelon|Cernier|Chézard-St-Martin|Dombresson|\
Villiers|Le Pâquier NE|Vilars NE|Savagnier|Chaumont|Hauterive NE|St-Blaise|Enges|Marin-Epagnier|Thielle|\
Cornaux NE|Cressier NE|Noiraigue|Travers|Couvet|Môtiers NE|Boveresse|Fleurier|Buttes|Mont-de-Buttes|La Côte-aux-Fées|\
St-Sulpice NE|Les Sagnettes|Les Verrières|Les Bayards|Champ-du-Moulin|Les Geneveys-sur-Coffrane|Coffrane|\
Les Hauts-Geneveys|La Chaux-de-Fonds|La Sagne NE|Les Ponts-de-Martel|Brot-Plamboz|Le Crêt-du-Locle|Les Planchettes|\
La Ferrière|Les Bois|Les Emibois|Le Noirmont|Les Breuleux|Saignelégier|Les Pommerats|Goumois|Le Bémont JU|\
Montfaucon|Les Enfers|St-Brais|Le Locle|La Chaux-du-Milieu|La Brévine|Le Cerneux-Péquignot|Les Brenets|\
Biel/Bienne|Tüscherz-Alfermée|Twann|Ligerz|Prêles|Lamboing|Diesse|Nods|La Neuveville|Lignières|Le Landeron|\
Magglingen/Macolin|Evilard|Orvin|Frinvillier|Plagne|Vauffelin|Romont BE|Grenchen|Pieterlen|Lengnau BE|\
Bettlach|Selzach|Orpund|Safnern|Meinisberg|Brügg BE|Scheuren|Studen BE|Aegerten|Nidau|Port|Ipsach|Bellmund|\
Jens|Sutz|Täuffelen|Lüscherz|Siselen BE|Péry|La Heutte|Sonceboz-Sombeval|Corgémont|Cortébert|Courtelary|\
St-Imier|Cormoret|Villeret|Sonvilier|Renan BE|Tavannes|Le Fuet|Bellelay|Les Genevez JU|Châtelat|Sornetan|\
Fornet-Dessous|Lajoux JU|Tramelan|Les Reussilles|Mont-Tramelan|Reconvilier|Pontenet|Bévilard|Sorvilier|\
Court|Moutier|Perrefitte|Eschert|Belprahon|Grandval|Crémines|Corcelles BE|Souboz|Roches BE|Delémont|Develier|\
Bourrignon|Soyhières|Mettembert|Pleigne|Movelier|Ederswiler|Roggenburg|Courroux|Courcelon|Vicques|Courchapoix|\
Corban|Mervelier|Montsevelier|Vermes|Courrendlin|Rebeuvelier|Rossemaison|Châtillon JU|Courtételle|Courfaivre|\
Bassecourt|Glovelier|Boécourt|Montavon|Undervelier|Soulce|Saulcy|St-Ursanne|Montmelon|Montenol|Epauvillers|\
Epiquerez|Soubey|Seleute|Ocourt|Porrentruy|Fontenais|Villars-sur-Fontenais|Bressaucourt|Courtedoux|Chevenez|\
Rocourt|Grandfontaine|Réclère|Damvant|Bure|Fahy|Courchavon|Courtemaîche|Montignez|Buix|Boncourt|Coeuve|\
Damphreux|Beurnevésin|Alle|Vendlincourt|Bonfol|Miécourt|Charmoille|Courgenay|Cornol|Fregiécourt|Asuel|\
Bern|Hinterkappelen|Wohlen b. Bern|Murzelen|Frieswil|Detligen|Herrenschwanden|Kirchlindach|Ortschwaben|\
Uettligen|Innerberg|Meikirch|Wahlendorf|Bremgarten b. Bern|Worblaufen|Säriswil|Zollikofen|Münchenbuchsee|\
Schüpfen|Ittigen|Bolligen|Stettlen|Boll|Utzigen|Ostermundigen|Gümligen|Muri b. Bern|Rüfenacht BE|Worb|\
Enggistein|Richigen|Schlosswil|Trimstein|Wabern|Zimmerwald|Niedermuhlern|Rüeggisberg|Hinterfultigen|Spiegel b. Bern|\
Oberbalm|Liebefeld|Köniz|Rüti b. Riggisberg|Münsingen|Tägertschi|Allmendingen b. Bern|Rubigen|Wichtrach|\
Gerzensee|Kirchdorf BE|Kehrsatz|Belp|Belpberg|Toffen|Kaufdorf|Mühlethurnen|Kirchenthurnen|Riggisberg|\
Gasel|Niederscherli|Mittelhäusern|Lanzenhäusern|Schwarzenburg|Mamishaus|Rüschegg Gambach|Rüschegg Heubach|\
Helgisried-Rohrbach|Riffenmatt|Milken|Guggisberg|Riedstätt|Niederwangen b. Bern|Oberwangen b. Bern|Thörishaus|\
Flamatt|Neuenegg|Laupen BE|Bösingen|Kriechenwil|Ueberstorf|Albligen|Wünnewil|Schmitten FR|Düdingen|Frauenkappelen|\
Mühleberg|Rosshäusern|Gümmenen|Rizenbach|Wileroltigen|Gurbrü|Kerzers|Gurmels|Liebistorf|Ulmiz|Gempenach|\
Ried b. Kerzers|Müntschemier|Treiten|Ins|Tschugg|Vinelz|Erlach|Gampelen|Brüttelen|Gals|Lyss|Wengi b. Büren|\
Worben|Schnottwil|Messen|Rapperswil BE|Dieterswil|Grossaffoltern|Suberg|Büetigen|Diessbach b. Büren|Wiler b. Seedorf|\
Seedorf BE|Lobsigen|Aarberg|Radelfingen b. Aarberg|Walperswil|Kappelen|Hermrigen|Murten|Bargen BE|Kallnach|\
Fräschels|Galmiz|Muntelier|Busswil BE|Dotzigen|Büren an der Aare|Rüti b. Büren|Arch|Leuzigen|Oberwil b. Büren|\
Moosseedorf|Jegenstorf|Iffwil|Etzelkofen|Brunnenthal|Grafenried|Kernenried|Fraubrunnen|Büren zum Hof|\
Schalunen|Bätterkinden|Limpach|Urtenen-Schönbühl|Bäriswil BE|Hindelbank|Hettiswil b. Hindelbank|Krauchthal|\
Herzogenbuchsee|Niederönz|Oberönz|Grasswil|Bettenhausen|Thörigen|Bleienbach|Wanzwil|Röthenbach Herzogenbuchsee|\
Wangenried|Inkwil|Graben|Walliswil b. Wangen|Wangen an der Aare|Burgdorf|Heimiswil|Kaltacker|Oberburg|\
Hasle b. Burgdorf|Affoltern im Emmental|Rüegsau|Rüegsbach|Biembach im Emmental|Lyssach|Kirchberg BE|Ersigen|\
Niederösch|Koppigen|Aefligen|Utzenstorf|Wiler b. Utzenstorf|Höchstetten|Lützelflüh-Goldbach|Schwanden im Emmental|\
Obergoldbach|Ramsei|Zollbrück|Rüderswil|Lauperswil|Ranflüh|Grünenmatt|Heimisbach|Sumiswald|Grünen|Trachselwald|\
Wasen im Emmental|Weier im Emmental|Häusernmoos im Emmental|Schmidigen-Mühleweg|Dürrenroth|Wynigen|Alchenstorf|\
Rüedisbach|Riedtwil|Oschwand|Gysenstein|Niederhünigen|Grosshöchstetten|Biglen|Arni BE|Konolfingen|Walkringen|\
Bigenthal|Oberthal|Zäziwil|Bowil|Signau|Schüpbach|Aeschau|Eggiwil|Röthenbach im Emmental|Emmenmatt|Langnau im Emmental|\
Oberfrittenbach|Bärau|Gohl|Trubschachen|Trub|Fankhaus (Trub)|Thun|Steffisburg|Unterlangenegg|Heimenschwand|\
Schwarzenegg|Fahrni b. Thun|Süderen|Eriz|Homberg b. Thun|Teuffenthal b. Thun|Goldiwil (Thun)|Heiligenschwendi|\
Hünibach|Heimberg|Uttigen|Kiesen|Höfen b. Thun|Niederstocken|Amsoldingen|Thierachern|Uebeschi|Längenbühl|\
Blumenstein|Gwatt (Thun)|Einigen|Reutigen|Hilterfingen|Oberhofen am Thunersee|Gunten|Sigriswil|Tschingel ob Gunten|\
Schwanden (Sigriswil)|Merligen|Uetendorf|Seftigen|Gurzelen|Burgistein|Wattenwil|Brenzikofen|Oberdiessbach|\
Linden|Bleiken b. Oberdiessbach|Spiez|Hondrich|Aeschi b. Spiez|Krattigen|Faulensee|Leissigen|Därligen|\
Emdthal|Reichenbach im Kandertal|Frutigen|Adelboden|Kandergrund|Blausee-Mitholz|Kandersteg|Scharnachtal|\
Kiental|Ried (Frutigen)|Achseten|Wimmis|Oey|Diemtigen|Horboden|Zwischenflüh|Schwenden im Diemtigtal|Latterbach|\
Erlenbach im Simmental|Därstetten|Weissenburg|Oberwil im Simmental|Boltigen|Zweisimmen|Blankenburg|St. Stephan|\
Matten (St. Stephan)|Lenk im Simmental|Oeschseite|Saanenmöser|Schönried|Gstaad|Turbach|Lauenen b. Gstaad|\
Grund b. Gstaad|Feutersoey|Gsteig b. Gstaad|Saanen|Interlaken|Jungfraujoch|Beatenberg|Habkern|Goldswil b. Interlaken|\
Bönigen b. Interlaken|Iseltwald|Wilderswil|Saxeten|Gsteigwiler|Zweilütschinen|Lütschental|Grindelwald|\
Lauterbrunnen|Wengen|Stechelberg|Mürren|Gimmelwald|Ringgenberg BE|Niederried b. Interlaken|Oberried am Brienzersee|\
Brienz BE|Brienzwiler|Unterbach BE|Hofstetten b. Brienz|Meiringen|Innertkirchen|Gadmen|Guttannen|Brig|\
Rothwald|Glis|Mund|Naters|Saas-Almagell|Saas-Fee|Simplon Dorf|Saas-Balen|Saas-Grund|Ried-Brig|Termen|\
Rosswald|Blatten b. Naters|Ferden|Kippel|Wiler (Lötschen)|Blatten (Lötschen)|Zermatt|Stalden VS|Törbel|\
St. Niklaus VS|Grächen|Embd|Herbriggen|Randa|Täsch|Visp|Lalden|Visperterminen|Staldenried|Zeneggen|Bürchen|\
Baltschieder|Ausserberg|Eggerberg|Steg VS|Raron|Eischoll|Unterbäch VS|Gampel|Turtmann|Ergisch|Unterems|\
Hohtenn|Agarn|Susten|Leuk Stadt|Leukerbad|Albinen|Guttet-Feschel|Erschmatt|Sierre|Vissoie|Crans-Montana|\
Chippis|Chalais|Vercorin|Veyras|Salgesch|Chermignon|Miège|Venthône|Mollens VS|Randogne|Noës|Granges VS|\
Flanthey|Grône|Bitsch|Mörel|Fiesch|Münster VS|Ried-Mörel|Riederalp|Ulrichen|Biel VS|Betten|Bettmeralp|\
Grengiols|Lax|Ernen|Binn|Bellwald|Reckingen VS|Oberwald|Basel|Bruderholz|Binningen|Bottmingen|Oberwil BL|\
Biel-Benken BL|Therwil|Ettingen|Witterswil|Bättwil|Hofstetten SO|Mariastein|Metzerlen|Burg im Leimental|\
Rodersdorf|Allschwil|Schönenbuch|Riehen|Bettingen|Birsfelden|Muttenz|Pratteln|Münchenstein|Dornach|Arlesheim|\
Gempen|Hochwald|Aesch BL|Pfeffingen|Reinach BL|Duggingen|Grellingen|Himmelried|Seewen SO|Bretzwil|Nunningen|\
Zwingen|Blauen|Nenzlingen|Brislach|Breitenbach|Büsserach|Erschwil|Beinwil SO|Fehren|Meltingen|Zullwil|\
Laufen|Dittingen|Röschenz|Kleinlützel|Wahlen b. Laufen|Grindel|Bärschwil|Liesberg|Liesberg Dorf|Augst BL|\
Kaiseraugst|Giebenach|Olsberg|Rheinfelden|Magden|Möhlin|Zeiningen|Zuzgen|Hellikon|Wegenstetten|Mumpf|\
Wallbach|Obermumpf|Schupfart|Stein AG|Münchwilen AG|Sisseln AG|Frenkendorf|Liestal|Seltisberg|Nuglar|\
Büren SO|Füllinsdorf|Lausen|Bubendorf|Ziefen|Reigoldswil|Lupsingen|St. Pantaleon|Arisdorf|Hersberg|Arboldswil|\
Titterten|Lauwil|Bennwil|Lampenberg|Ramlinsburg|Hölstein|Niederdorf|Oberdorf BL|Waldenburg|Langenbruck|\
Thürnen|Diepflingen|Wittinsburg|Rümlingen|Häfelfingen|Buckten|Känerkinden|Läufelfingen|Sissach|Wintersingen|\
Itingen|Nusshof|Zunzgen|Tenniken|Diegten|Eptingen|Gelterkinden|Böckten|Rickenbach BL|Buus|Maisprach|Hemmiken|\
Ormalingen|Rothenfluh|Kienberg|Anwil|Tecknau|Wenslingen|Oltingen|Zeglingen|Kilchberg BL|Rünenberg|Solothurn|\
Bellach|Langendorf|Lommiswil|Oberdorf SO|Rüttenen|Niederwil SO|Günsberg|Balm b. Günsberg|Zuchwil|Feldbrunnen|\
Riedholz|Flumenthal|Hubersdorf|Attiswil|Wiedlisbach|Oberbipp|Rumisberg|Luterbach|Deitingen|Derendingen|\
Subingen|Etziken|Aeschi SO|Horriwil|Hersiwil|Biberist|Gerlafingen|Obergerlafingen|Recherswil|Kriegstetten|\
Lüterkofen|Lohn-Ammannsegg|Nennigkofen|Tscheppach|Hessigkofen|Bibern SO|Gossliwil|Küttigkofen|Brügglen|\
Mühledorf SO|Lüterswil|Biezwil|Kyburg-Buchegg|Aetingen|Unterramsern|Olten|Wangen b. Olten|Rickenbach SO|\
Hägendorf|Allerheiligenberg|Kappel SO|Gunzgen|Boningen|Egerkingen|Neuendorf|Härkingen|Oberbuchsiten|Niederbuchsiten|\
Wolfwil|Fulenbach|Trimbach|Hauenstein|Wisen SO|Winznau|Obergösgen|Lostorf|Stüsslingen|Starrkirch-Wil|\
Dulliken|Däniken SO|Aarburg|Oftringen|Oensingen|Kestenholz|Niederbipp|Balsthal|Laupersdorf|Matzendorf|\
Aedermannsdorf|Herbetswil|Welschenrohr|Mümliswil|Holderbank SO|Ramiswil|Zofingen|Strengelbach|Vordemwald|\
Brittnau|Wikon|Mühlethal|Uerkheim|Bottenwil|Rothrist|Murgenthal|Glashütten|Langenthal|Schwarzhäusern|\
Aarwangen|Bannwil|Roggwil BE|St. Urban|Untersteckholz|Melchnau|Reisiswil|Bützberg|Wynau|Obersteckholz|\
Lotzwil|Rütschelen|Madiswil|Leimiswil|Kleindietwil|Ursenbach|Rohrbach|Walterswil BE|Oeschenbach|Auswil|\
Huttwil|Eriswil|Schwarzenbach (Huttwil)|Wyssachen|Gondiswil|Aarau|Schönenwerd|Niedergösgen|Gretzenbach|\
Erlinsbach SO|Barmelweid|Erlinsbach|Rombach|Biberstein|Küttigen|Asp|Densbüren|Herznach|Ueken|Aarau Rohr|\
Buchs AG|Suhr|Unterentfelden|Oberentfelden|Muhen|Schöftland|Hirschthal|Holziken|Schlossrued|Schmiedrued|\
Staffelbach|Kirchleerau|Attelwil|Reitnau|Wiliberg|Oberhof|Wölflinswil|Wittnau|Frick|Oeschgen|Gipf-Oberfrick|\
Eiken|Hornussen|Bözen|Elfingen|Effingen|Zeihen|Laufenburg|Kaisten|Ittenthal|Rheinsulz|Sulz AG|Rupperswil|\
Wildegg|Auenstein|Veltheim AG|Schinznach Dorf|Oberflachs|Thalheim AG|Holderbank AG|Schinznach Bad|Brugg AG|\
Windisch|Hausen AG|Villnachern|Umiken|Riniken|Bözberg|Villigen|Stilli|Rüfenach AG|Remigen|Mönthal|Birr|\
Mülligen|Birrhard|Habsburg|Scherz|Gansingen|Oberhofen AG|Mettau|Etzgen|Wil AG|Hottwil|Turgi|Siggenthal Station|\
Würenlingen|Endingen|Unterendingen|Tegerfelden|Döttingen|Klingnau|Kleindöttingen|Böttstein|Leuggern|Hettenschwil|\
Mandach|Koblenz|Rietheim|Full-Reuenthal|Leibstadt|Schwaderloch|Bad Zurzach|Rekingen AG|Baldingen|Böbikon|\
Baden|Dättwil AG|Rütihof|Ennetbaden|Gebenstorf|Birmenstorf AG|Nussbaumen AG|Kirchdorf AG|Untersiggenthal|\
Ehrendingen|Freienwil|Schneisingen|Lengnau AG|Wettingen|Neuenhof|Würenlos|Fislisbach|Niederrohrdorf|Künten|\
Eggenwil|Oberrohrdorf|Remetschwil|Bellikon|Siglistorf|Wislikofen|Rümikon AG|Mellikon|Kaiserstuhl AG|Fisibach|\
Hunzenschwil|Schafisheim|Othmarsingen|Brunegg|Mägenwil|Mellingen|Wohlenschwil|Tägerig|Niederwil AG|Fischbach-Göslikon|\
Lenzburg|Staufen|Hendschiken|Dottikon|Dintikon|Hägglingen|Stetten AG|Wohlen AG|Anglikon|Villmergen|Hilfikon|\
Sarmenstorf|Fahrwangen|Meisterschwanden|Tennwil|Bettwil|Büttikon AG|Bremgarten AG|Zufikon|Waltenschwil|\
Boswil|Bünzen|Kallern|Hermetschwil-Staffeln|Besenbüren|Aristau|Muri AG|Buttwil|Merenschwand|Benzenschwil|\
Beinwil (Freiamt)|Mühlau|Sins|Auw|Aettenschwil|Abtwil AG|Oberrüti|Niederlenz|Seon|Egliswil|Hallwil|Boniswil|\
Seengen|Birrwil|Beinwil am See|Gränichen|Teufenthal AG|Dürrenäsch|Leutwil|Unterkulm|Oberkulm|Gontenschwil|\
Zetzwil|Leimbach AG|Reinach AG|Pfeffikon LU|Burg AG|Menziken|Kölliken|Safenwil|Walterswil SO|Luzern|Kriens|\
Obernau|Eigenthal|Hellbühl|Ruswil|Buttisholz|Sigigen|Emmenbrücke|Grosswangen|Rothenburg|Hildisrieden|\
Neudorf|Rain|Römerswil LU|Herlisberg|Ebikon|Emmen|Buchrain|Inwil|Perlen|Dierikon|Root|Gisikon|Root D4|\
Dietwil|Adligenswil|Udligenswil|Meggen|Kastanienbaum|Horw|Hergiswil NW|Alpnachstad|Alpnach Dorf|Kägiswil|\
Sarnen|Wilen (Sarnen)|Stalden (Sarnen)|Kerns|St. Niklausen OW|Melchtal|Melchsee-Frutt|Sachseln|Flüeli-Ranft|\
Giswil|Lungern|Hasliberg Hohfluh|Hasliberg Wasserwendi|Hasliberg Goldern|Hasliberg Reuti|Malters|Schwarzenberg LU|\
Schachen LU|Werthenstein|Wolhusen|Doppleschwand|Romoos|Steinhuserberg|Menznau|Geiss|Menzberg|Daiwil|Willisau|\
Rohrmatt|Hergiswil b. Willisau|Gettnau|Ohmstal|Zell LU|Fischbach LU|Grossdietwil|Altbüron|Hüswil|Ufhusen|\
Hofstatt|Luthern|Entlebuch|Ebnet|Hasle LU|Bramboden|Schüpfheim|Flühli LU|Sörenberg|Escholzmatt|Wiggen|\
Marbach LU|Schangnau|Sempach Station|Sempach|Eich|Neuenkirch|Nottwil|Oberkirch LU|Sursee|Buchs LU|St. Erhard|\
Knutwil|Schenkon|Beromünster|Mauensee|Kottwil|Ettiswil|Rickenbach LU|Gunzwil|Schlierbach|Geuensee|Büron|\
Triengen|Winikon|Wilihof|Wauwil|Egolzwil|Nebikon|Ebersecken|Altishofen|Schötz|Alberswil|Dagmersellen|\
Uffikon|Reiden|Langnau b. Reiden|Richenthal|Pfaffnau|Roggliswil|Eschenbach LU|Ballwil|Hohenrain|Kleinwangen|\
Hochdorf|Baldegg|Gelfingen|Hitzkirch|Altwis|Aesch LU|Schongau|Müswangen|Ermensee|Mosen|Zug|Steinhausen|\
Menzingen|Unterägeri|Oberägeri|Oberwil b. Zug|Walchwil|Allenwinden|Cham|Hünenberg|Hagendorn|Hünenberg See|\
Baar|Rotkreuz|Meierskappel|Neuheim|Weggis|Vitznau|Rigi Kaltbad|Stansstad|Obbürgen|Kehrsiten|Stans|Ennetmoos|\
Ennetbürgen|Buochs|Beckenried|Emmetten|Seelisberg|Büren NW|Dallenwil|Wolfenschiessen|Oberrickenbach|Grafenort|\
Engelberg|Merlischachen|Küssnacht am Rigi|Greppen|Immensee|Goldau|Oberarth|Arth|Steinerberg|Sattel|Rothenthurm|\
Steinen|Seewen SZ|Lauerz|Schwyz|Rickenbach b. Schwyz|Stoos SZ|Illgau|Muotathal|Ibach|Brunnen|Rütli|Gersau|\
Morschach|Sisikon|Flüelen|Altdorf UR|Isenthal|Seedorf UR|Bürglen UR|Spiringen|Unterschächen|Bauen|Schattdorf|\
Attinghausen|Haldi b. Schattdorf|Erstfeld|Silenen|Amsteg|Bristen|Intschi|Gurtnellen|Wassen UR|Meien|Göschenen|\
Andermatt|Realp|Hospental|Bellinzona|Giubiasco|Monte Carasso|Sementina|Gudo|Cugnasco|Arbedo|Gorduno|Preonzo|\
Moleno|Gnosca|Prosito|Lodrino|Camorino|Castione|Lumino|S. Vittore|Roveredo GR|Grono|Verdabbio|Castaneda|\
Sta. Maria in Calanca|Buseno|Arvigo|Braggio|Selma|Cauco|Rossa|Laura|Leggia|Cama|Lostallo|Soazza|Mesocco|\
S. Bernardino|Indemini|Quartino|Magadino|Vira (Gambarogno)|S. Nazzaro|Gerra (Gambarogno)|Ranzo|Caviano|\
Piazzogna|Pianezzo|S. Antonio (Val Morobbia)|Carena|S. Antonino|Cadenazzo|Contone|Riazzino|Gordola|Agarone|\
Tenero|Robasacco|Locarno|Muralto|Mosogno|Ascona|Porto Ronco|Brissago|Losone|Arcegno|Ronco sopra Ascona|\
Corippo|Vogorno|Lavertezzo|Brione (Verzasca)|Gerra (Verzasca)|Frasco|Sonogno|Orselina|Brione sopra Minusio|\
Contra|Mergoscia|Minusio|Tegna|Verscio|Cavigliano|Intragna|Golino|Palagnedra|Borgnone|Camedo|Loco|Russo|\
Comologno|Vergeletto|Avegno|Gordevio|Maggia|Someo|Cevio|Bignasco|Aurigeno|Giumaglio|Linescio|Cerentino|\
Campo (Vallemaggia)|Bosco/Gurin|Cavergno|Menzonio|Broglio|Prato-Sornico|Peccia|Fusio|Claro|Osogna|Cresciano|\
Iragna|Biasca|Malvaglia|Semione|Dongio|Acquarossa|Dangio|Olivone|Aquila|Campo (Blenio)|Ludiano|Corzoneso|\
Prugiasco|Ponto Valentino|Pollegio|Bodio TI|Personico|Giornico|Lavorgo|Chironico|Anzonico|Sobrio|Faido|\
Osco|Chiggiogna|Rodi-Fiesso|Prato (Leventina)|Dalpe|Ambrì|Piotta|Quinto|Airolo|Villa Bedretto|Rivera|\
Camignolo|Bironico|Mezzovico|Sigirino|Taverne|Torricella|Medeglia|Isone|Lamone|Melide|Bissone|Maroggia|\
Melano|Rovio|Arogno|Pugerna|Capolago|Riva San Vitale|Brusino Arsizio|Balerna|Chiasso|Pedrinate|Vacallo|\
Morbio Inferiore|Morbio Superiore|Caneggio|Muggio|Sagno|Mendrisio|Genestrerio|Ligornetto|S. Pietro|Stabio|\
Rancate|Besazio|Arzo|Tremona|Meride|Serpiano|Salorino|Corteglia|Castel San Pietro|Monte|Coldrerio|Novazzano|\
Lugano|Massagno|Pazzallo|Carabbia|Carona|Pambio-Noranco|Grancia|Barbengo|Figino|Carabietta|Vico Morcote|\
Morcote|Sorengo|Gentilino|Montagnola|Agra|Manno|Gravesano|Bedano|Breganzona|Muzzano|Bioggio|Bosco Luganese|\
Cademario|Breno|Vezio|Mugena|Savosa|Vezia|Cureglia|Origlio|Ponte Capriasca|Vaglio|Porza|Comano|Tesserete|\
Insone|Canobbio|Lugaggia|Sala Capriasca|Cagiallo|Lopagno|Roveredo TI|Bidogno|Maglio di Colla|Odogno|Viganello|\
Pregassona|Davesco-Soragno|Cadro|Villa Luganese|Dino|Sonvico|Aldesago|Castagnola|Ruvigliana|Gandria|Brè sopra Lugano|\
Castelrotto|Bedigliora|Agno|Magliaso|Pura|Novaggio|Caslano|Ponte Tresa|Purasca|Cassina d'Agno|Neggio|\
Vernate|Iseo|Aranno|Madonna del Piano|Sessa|Monteggio|Astano|Chur|Felsberg|Domat/Ems|Trin|Tamins|Trin Mulin|\
Flims Dorf|Flims Waldhaus|Fidaz|Haldenstein|Maladers|Castiel|St. Peter|Peist|Laax GR|Arosa|Molinis|Langwies|\
Litzirüti|Passugg|Praden|Tschiertschen|Malix|Churwalden|Parpan|Valbella|Lenzerheide/Lai|Vaz/Obervaz|Lantsch/Lenz|\
Brienz/Brinzauls GR|Versam|Tenna|Safien Platz|Thalkirch|Peiden|Pitasch|Duvin|Camuns|Uors (Lumnezia)|Surcasti|\
Tersnaus|Valendas|Castrisch|Sevgein|Riein|Ilanz|Vals|Obersaxen|Flond|Surcuolm|Luven|Cumbel|Morissen|Vella|\
Degen|Vattiz|Vignogn|Lumbrein|Vrin|Schluein|Sagogn|Falera|Ruschein|Ladir|Rueun|Siat|Waltensburg/Vuorz|\
Andiast|Tavanasa|Danis|Dardin|Breil/Brigels|Trun|Zignau|Schlans|Rabius|Surrein|S. Benedetg|Sumvitg|Cumpadials|\
Disentis/Mustér|Cavardiras|Mumpé Medel|Curaglia|Platta|Segnas|Camischolas|Sedrun|Rueras|Says|Trimmis|\
Untervaz|Zizers|Igis|Malans GR|Seewis Dorf|Valzeina|Grüsch|Fanas|Schiers|Lunden|Buchen im Prättigau|Putz|\
Stels|Schuders|Pragg-Jenaz|Furna|Jenaz|Fideris|Küblis|Conters im Prättigau|Luzein|Pany|Gadenstätt|Ascharina|\
St. Antönien|Saas im Prättigau|Serneus|Klosters|Klosters Dorf|Davos Dorf|Davos Wolfgang|Davos Platz|Davos Clavadel|\
Davos Frauenkirch|Davos Glaris|Davos Monstein|Landquart|Mastrils|Maienfeld|Fläsch|Jenins|Bad Ragaz|Pfäfers|\
St. Margrethenberg|Vadura|Vättis|Valens|Sargans|Wangs|Vilters|Schwendi im Weisstannental|Weisstannen|\
Bonaduz|Rhäzüns|Feldis/Veulden|Rothenbrunnen|Trans|Cazis|Sils im Domleschg|Scharans|Fürstenaubruck|Fürstenau|\
Rodels|Almens|Paspels|Tumegl/Tomils|Scheid|Summaprada|Tartar|Sarn|Präz|Masein|Flerden|Urmein|Tschappina|\
Thusis|Mutten|Zillis|Donat|Sufers|Splügen|Medels im Rheinwald|Nufenen|Hinterrhein|Andeer|Clugin|Pignia|\
Ausserferrera|Innerferrera|Avers|Juf|Tiefencastel|Alvaschein|Cunter|Tinizong|Rona|Mulegns|Sur|Bivio|Mon|\
Stierva|Savognin|Salouf|Riom|Parsonz|Surava|Alvaneu Bad|Filisur|Bergün/Bravuogn|Latsch|Alvaneu Dorf|Schmitten (Albula)|\
Davos Wiesen|St. Moritz|Bever|Samedan|Pontresina|Celerina/Schlarigna|Champfèr|Silvaplana|Sils/Segl Maria|\
Sils/Segl Baselgia|Maloja|Plaun da Lej|La Punt Chamues-ch|Madulain|Zuoz|S-chanf|Cinuos-chel|Brail|Zernez|\
Tschierv|Fuldera|Lü|Valchava|Sta. Maria Val Müstair|Müstair|Susch|Lavin|Guarda|Ardez|Scuol|Ftan|Vulpera|\
Tarasp|Sent|Ramosch|Vnà|Strada|Tschlin|Martina|Samnaun-Compatsch|Samnaun Dorf|Casaccia|Vicosoprano|Borgonovo|\
Stampa|Promontogno|Castasegna|Soglio|Ospizio Bernina|S. Carlo (Poschiavo)|Poschiavo|Brusio|Campocologno|\
Li Curt|Le Prese|Viano|Campascio|Zürich|Oberengstringen|Unterengstringen|Weiningen ZH|Regensdorf|Adlikon b. Regensdorf|\
Buchs ZH|Dällikon|Kloster Fahr|Otelfingen|Boppelsen|Dänikon ZH|Hüttikon|Fällanden|Pfaffhausen|Benglen|\
Binz|Ebmatingen|Maur|Zollikerberg|Zumikon|Forch|Egg b. Zürich|Esslingen|Adliswil|Langnau am Albis|Gattikon|\
Uitikon Waldegg|Stallikon|Glattbrugg|Rümlang|Oberglatt ZH|Niederhasli|Oberhasli|Dielsdorf|Regensberg|\
Steinmaur|Bachs|Schöfflisdorf|Niederweningen|Niederglatt ZH|Neerach|Stadel b. Niederglatt|Windlach|Bülach|\
Höri|Hochfelden|Bachenbülach|Winkel|Weiach|Glattfelden|Eglisau|Hüntwangen|Wasterkingen|Wil ZH|Rafz|Schaffhausen|\
Neuhausen am Rheinfall|Neunkirch|Gächlingen|Hallau|Oberhallau|Wilchingen|Osterfingen|Trasadingen|Beringen|\
Guntmadingen|Löhningen|Siblingen|Schleitheim|Beggingen|Hemmental|Merishausen|Bargen SH|Stetten SH|Lohn SH|\
Büttenhardt|Dörflingen|Thayngen|Barzheim|Bibern SH|Altdorf SH|Feuerthalen|Langwiesen|Flurlingen|Uhwiesen|\
Schlatt TG|Diessenhofen|Basadingen|Schlattingen|Kaltenbach|Stein am Rhein|Hemishofen|Ramsen|Buch SH|Eschenz|\
Mammern|Steckborn|Berlingen|Mannenbach-Salenstein|Fruthwilen|Ermatingen|Triboltingen|Tägerwilen|Kreuzlingen|\
Kloten|Bassersdorf|Wallisellen|Dietlikon|Brüttisellen|Effretikon|Illnau|Nürensdorf|Kemptthal|Brütten|\
Winterberg ZH|Kyburg|Lindau|Tagelswangen|Fehraltorf|Madetswil|Pfäffikon ZH|Auslikon|Russikon|Hittnau|\
Hinwil|Wernetshausen|Bäretswil|Adetswil|Elsau|Elgg|Hofstetten ZH|Aadorf|Ettenhausen TG|Guntershausen b. Aadorf|\
Eschlikon TG|Balterswil|Bichelsee|Sirnach|Busswil TG|Wiezikon b. Sirnach|Dussnang|Fischingen|Winterthur|\
Aesch (Neftenbach)|Neftenbach|Buch am Irchel|Berg am Irchel|Flaach|Schlatt ZH|Dättlikon|Pfungen|Embrach|\
Oberembrach|Lufingen|Freienstein|Teufen ZH|Hettlingen|Henggart|Dachsen|Andelfingen|Kleinandelfingen|Adlikon b. Andelfingen|\
Alten|Buchberg|Rüdlingen|Humlikon|Dorf|Volken|Marthalen|Oerlingen|Rheinau|Benken ZH|Ellikon am Rhein|\
Rudolfingen|Trüllikon|Truttikon|Waltalingen|Rutschwil (Dägerlen)|Seuzach|Dinhard|Ossingen|Unterstammheim|\
Oberstammheim|Thalheim an der Thur|Altikon|Sennhof (Winterthur)|Kollbrunn|Weisslingen|Rikon im Tösstal|\
Zell ZH|Turbenthal|Wildberg|Wila|Saland|Bauma|Schmidrüti|Steg im Tösstal|Fischenthal|Gibswil|Sternenberg|\
Frauenfeld|Pfyn|Lanzenneunforn|Hörhausen|Homburg|Thundorf|Amlikon-Bissegg|Häuslenen|Hagenbuch ZH|Uesslingen|\
Niederneunforn|Oberneunforn|Warth|Herdern|Hüttwilen|Nussbaumen TG|Wiesendangen|Bertschikon|Attikon|Rickenbach ZH|\
Islikon|Gachnang|Ellikon an der Thur|Felben-Wellhausen|Harenwilen|Müllheim-Wigoltingen|Müllheim Dorf|\
Wigoltingen|Raperswilen|Märstetten|Ottoberg|Hefenhausen|Hugelshofen|Neuwilen|Weinfelden|Berg TG|Siegershausen|\
Illighausen|Bürglen TG|Mauren TG|Schönholzerswilen|Amriswil|Schocherswil|Dozwil|Sulgen|Leimbach TG|Mattwil|\
Erlen|Oberaach|Zihlschlacht|Sitterdorf|Romanshorn|Uttwil|Kesswil|Güttingen|Altnau|Scherzingen|Landschlacht|\
Bottighofen|Salmsach|Dübendorf|Wangen b. Dübendorf|Schwerzenbach|Volketswil|Gutenswil|Nänikon|Aathal-Seegräben|\
Bubikon|Uster|Bertschikon (Gossau ZH)|Wermatswil|Riedikon|Mönchaltorf|Oetwil am See|Wetzikon ZH|Grüt (Gossau ZH)|\
Gossau ZH|Ottikon (Gossau ZH)|Grüningen|Rüti ZH|Tann|Wolfhausen|Hombrechtikon|Dürnten|Wald ZH|Laupen ZH|\
Goldingen|Rapperswil SG|Jona|Wagen|Küsnacht ZH|Zollikon|Erlenbach ZH|Herrliberg|Meilen|Uetikon am See|\
Männedorf|Stäfa|Uerikon|Feldbach|Bollingen|Schmerikon|Benken SG|Schänis|Kaltbrunn|Rufi|Ernetschwil|Ricken SG|\
Walde SG|Uznach|Neuhaus SG|Eschenbach SG|Ermenswil|St. Gallenkappel|Gommiswald|Uetliburg SG|Rieden SG|\
Glarus|Urnerboden|Näfels|Mollis|Netstal|Ennenda|Mitlödi|Filzbach|Obstalden|Schwanden GL|Engi|Matt|Elm|\
Nidfurn|Haslen GL|Leuggelbach|Luchsingen|Diesbach GL|Rüti GL|Linthal|Braunwald|Thalwil|Kilchberg ZH|Rüschlikon|\
Au ZH|Richterswil|Bäch SZ|Freienbach|Pfäffikon SZ|Horgen|Horgenberg|Hirzel|Wädenswil|Schönenberg ZH|Hütten|\
Wollerau|Samstagern|Schindellegi|Feusisberg|Bennau|Einsiedeln|Gross|Unteriberg|Oberiberg|Euthal|Studen SZ|\
Willerzell|Egg SZ|Alpthal|Altendorf|Lachen SZ|Siebnen|Wangen SZ|Tuggen|Vorderthal|Innerthal|Schübelbach|\
Buttikon SZ|Reichenburg|Bilten|Ziegelbrücke|Niederurnen|Oberurnen|Weesen|Amden|Mühlehorn|Murg|Quinten|\
Mels|Walenstadt|Walenstadtberg|Unterterzen|Quarten|Oberterzen|Mols|Mädris-Vermol|Heiligkreuz (Mels)|Plons|\
Flums|Berschis|Flums Hochwiese|Flumserberg Saxli|Flumserberg Portels|Flumserberg Bergheim|Flumserberg Tannenheim|\
Flumserberg Tannenbodenalp|Urdorf|Birmensdorf ZH|Aesch ZH|Islisberg|Bonstetten|Wettswil|Hedingen|Zwillikon|\
Affoltern am Albis|Rifferswil|Obfelden|Ottenbach|Aeugst am Albis|Hausen am Albis|Jonen|Oberlunkhofen|\
Unterlunkhofen|Rottenschwil|Ebertswil|Kappel am Albis|Mettmenstetten|Maschwanden|Knonau|Oberrieden|Fahrweid|\
Schlieren|Dietikon|Geroldswil|Oetwil an der Limmat|Killwangen|Spreitenbach|Bergdietikon|Rudolfstetten|\
Berikon|Oberwil-Lieli|Widen|St. Gallen|Abtwil SG|Engelburg|Untereggen|Eggersriet|Grub AR|Grub SG|Speicherschwendi|\
Rehetobel|Speicher|Trogen|Wald AR|Appenzell|Niederteufen|Teufen AR|Haslen AI|Bühler|Gais|Weissbad|Brülisau|\
Lustmühle|Stein AR|Hundwil|Herisau|Schwellbrunn|Waldstatt|Schönengrund|Urnäsch|Gonten|Schachen b. Herisau|\
Degersheim|Hoffeld|Dicken|Wolfertswil|Mogelsberg|Nassen|Brunnadern|Necker|St. Peterzell|Gossau SG|Niederwil SG|\
Andwil SG|Waldkirch|Arnegg|Hauptwil|Kradolf|Schönenberg an der Thur|Heldswil|Neukirch an der Thur|Bischofszell|\
Schweizersholz|Wilen (Gottshaus)|Flawil|Egg (Flawil)|Uzwil|Oberuzwil|Jonschwil|Niederuzwil|Oberbüren|\
Niederbüren|Henau|Bichwil|Algetshausen|Wittenbach|Bernhardzell|Berg SG|Freidorf TG|Lömmenschwil|Häggenschwil|\
Muolen|Steinebrunn|Neukirch (Egnach)|Arbon|Egnach|Steinach|Roggwil TG|Horn|Tübach|Rorschach|Mörschwil|\
Goldach|Rorschacherberg|Wienacht-Tobel|Heiden|Reute AR|Oberegg|Staad SG|Altenrhein|Rheineck|Thal|Lutzenberg|\
Wolfhalden|Walzenhausen|St. Margrethen SG|Au SG|Heerbrugg|Balgach|Marbach SG|Berneck|Widnau|Diepoldsau|\
Rebstein|Altstätten SG|Kriessern|Hinterforst|Eichberg|Montlingen|Oberriet SG|Rüthi (Rheintal)|Salez|Sennwald|\
Frümsen|Sax|Haag (Rheintal)|Buchs SG|Grabs|Gams|Sevelen|Weite|Trübbach|Azmoos|Oberschan|Nendeln|Schaanwald|\
Gamprin-Bendern|Schellenberg|Vaduz|Ruggell|Eschen|Mauren FL|Schaan|Triesen|Balzers|Triesenberg|Planken|\
Wil SG|Braunau|Stehrenberg|Friltschen|Lommis|Stettfurt|Weingarten-Kalthäusern|Rossrüti|Wuppenau|Hosenruck|\
Mettlen|Züberwangen|Zuzwil SG|Lenggenwil|Zuckenriet|Niederhelfenschwil|Rickenbach b. Wil|Kirchberg SG|\
Gähwil|Wilen b. Wil|Schwarzenbach SG|Münchwilen TG|St. Margarethen TG|Wängi|Tuttwil|Wittenwil|Matzingen|\
Bronschhofen|Bettwiesen|Tägerschen|Tobel|Affeltrangen|Märwil|Bussnang|Littenheid|Lütisburg Station|Bazenheid|\
Lütisburg|Bütschwil|Mosnang|Ganterschwil|Dreien|Mühlrüti|Libingen|Dietfurt|Lichtensteig|Oberhelfenschwil|\
Krinau|Wattwil|Ulisbach|Hemberg|Ebnat-Kappel|Krummenau|Nesslau|Ennetbühl|Neu St. Johann|Stein SG|Alt St. Johann|\
Unterwasser|Wildhaus`,
  k: `VD|GE|FR|BE|VS|NE|JU|SO|BL|BS|AG|LU|NW|OW|ZG|UR|SZ|TI|GR|SG|ZH|SH|TG|GL|AR|AI`,
  e: `rs,3ld,il,0,0;1,-5,-6,0,0;1,0,0,0,0;1,0,0,0,0;1,1,-1,0,0;1,-1,2,0,0;1,-1,0,0,0;1,1,-3,0,0;1,2,-1,1,0;\
1,-3,6,2,0;1,3,0,0,0;1,-1,-2,0,0;1,0,2,0,0;2,-1,-3,0,0;1,0,-5,0,0;3,2,5,0,0;1,-2,0,0,0;1,2,-4,3,0;2,-1,-1,4,0;\
1,3,0,5,0;1,-3,-2,6,0;1,-2,0,7,0;1,1,-2,8,0;1,1,-2,9,0;1,-1,1,a,0;1,5,3,b,0;1,-2,-1,c,0;1,2,1,d,0;1,-1,5,e,0;\
1,2,-1,f,0;1,2,-1,g,0;1,1,-3,h,0;1,-2,1,i,0;1,1,4,j,0;1,9,a,k,0;1,-b,-b,f,0;1,6,4,l,0;1,0,6,m,0;1,-2,-7,n,0;\
1,3,4,o,0;1,2,1,p,0;1,4,4,q,0;1,-1,-3,r,0;1,2,0,s,0;5,-g,-5,t,0;1,2,0,u,0;1,1,-1,v,0;1,1,6,w,0;3,2,2,x,0;\
1,1,2,y,0;2,2,0,z,0;1,0,2,10,0;1,2,-1,11,0;3,-c,-7,12,0;2,-2,1,13,0;2,-2,b,14,0;1,-3,-1,15,0;1,6,-2,16,0;\
1,0,-3,17,0;3,5,6,18,0;1,-2,-1,19,0;1,-1,1,1a,0;2,1,-3,1b,0;1,1,-2,1c,0;1,2,-1,1d,0;1,-1,3,1e,0;1,1,1,1f,0;\
1,3,2,1g,0;3,-2,-4,1h,0;2,-9,-5,1i,0;1,-1,3,1j,0;1,2,-4,1k,0;1,-2,0,1l,0;1,0,-2,1m,0;1,0,2,1n,0;1,-2,4,1o,0;\
1,1,1,1p,0;1,0,1,1q,0;c,1,-p,1r,0;2,2,-1,1s,0;1,1,0,1t,0;1,2,-2,1u,0;1,2,1,1v,0;1,-1,-3,1w,0;1,2,1,1x,0;\
4,-4,6,1y,0;1,1,-1,1z,0;1,1,0,20,0;1,2,0,21,0;1,-6,-3,22,0;1,1,-2,23,0;1,1,-1,24,0;1,-1,-1,25,0;3,-4,4,26,0;\
1,1,-2,27,0;2,1,1,28,0;1,0,-2,29,0;1,1,-1,2a,0;5,4,0,2b,0;1,1,-2,2c,0;1,-2,0,2d,0;1,-1,-4,2e,0;1,0,-7,2f,0;\
1,3,5,2g,0;1,2,0,2h,0;1,2,4,2i,0;1,-5,-7,2j,0;d,-8,c,2k,0;1,-1,-3,2l,0;1,-1,-1,2m,0;1,0,-2,2n,0;1,0,-3,2o,0;\
1,3,9,2p,0;1,1,-2,2q,0;1,2,-2,2r,0;1,-4,-2,2s,0;2,-1,-4,2t,0;1,0,2,2u,0;1,3,-2,2v,0;1,-1,6,2w,0;1,2,-3,2x,0;\
4,-6,-5,2y,0;2,0,-3,2z,0;1,-1,-1,30,0;1,-1,-1,31,0;1,4,6,32,0;1,1,-3,33,0;1,0,-1,34,0;1,3,-1,35,0;1,0,4,36,0;\
6,-9,-4,37,0;1,-2,-1,38,0;1,-1,-2,39,0;3,-k,-b,3a,1;1,1,-1,3a,1;1,1,0,3a,1;1,-1,-2,3a,1;1,-1,2,3a,1;1,0,0,3a,1;\
1,-1,2,3a,1;1,2,0,3a,1;1,-1,1,3a,1;1,2,-4,3a,1;2,-1,1,3a,1;1,-3,-2,3b,1;1,1,0,3c,1;1,2,-4,3d,1;1,3,3,3a,1;\
1,-2,0,3e,1;1,1,-4,3f,1;1,1,5,3g,1;1,-3,-2,3h,1;1,1,1,3i,1;2,3,9,3j,1;1,-3,-1,3k,1;1,-2,-1,3l,1;1,0,2,3m,1;\
1,0,1,3n,1;1,-2,-7,3o,1;1,-2,-2,3p,1;3,3,6,3q,1;1,-2,-9,3r,1;1,1,-2,3s,1;1,0,9,3t,1;2,-1,-d,3u,1;1,0,-3,3v,1;\
2,b,c,3w,1;1,-8,3,3a,1;1,1,8,3x,1;1,1,-k,3y,1;1,0,n,3z,1;1,0,-3,40,1;1,4,-2,41,1;1,0,2,42,1;1,2,0,43,1;\
1,1,1,44,1;3,-4,5,45,1;1,-1,-5,46,1;1,-2,-4,47,1;1,2,8,48,1;1,-7,-b,49,1;1,-1,-1,4a,1;1,-1,-4,4b,1;1,1,-3,4c,1;\
2,m,e,4d,0;1,b,0,4e,0;1,-b,-2,4f,0;1,0,-4,4g,0;1,7,-3,4h,0;1,1,-5,4i,0;1,-5,e,4j,0;1,2,2,4k,0;1,2,0,4l,0;\
1,4,-5,4m,0;1,-7,0,4n,0;1,1,-1,4o,0;1,0,3,4p,0;1,6,-9,4q,0;1,-a,7,4r,0;1,2,-5,4s,0;1,2,0,4t,0;1,-5,3,4u,0;\
1,2,-6,4v,0;1,-6,3,4w,0;2,-f,-e,4x,1;2,-1,-1,4y,1;1,-3,-2,4z,1;1,0,3,50,1;1,0,3,51,1;1,1,-1,52,1;1,3,2,53,1;\
2,a,a,54,1;1,3,1,55,0;1,-8,-2,56,1;1,2,0,57,1;1,0,2,58,1;1,4,1,59,0;1,2,2,5a,0;1,2,-1,5b,0;1,1,2,5c,1;\
1,1,0,5d,0;3,m,y,5e,0;1,2,0,5f,0;1,2,-4,5g,0;1,-1,3,5h,0;1,2,2,5i,0;1,0,-2,5j,0;1,-1,-6,5k,0;4,3,7,5l,0;\
1,1,-6,5m,0;2,-1,3,5n,0;1,-1,-4,5o,0;1,3,6,5p,0;1,1,-1,5q,0;3,1,0,5r,0;1,0,-3,5s,0;1,-2,-3,5t,0;1,4,-2,5u,0;\
1,-3,-7,5v,0;1,0,7,5w,0;3,3,3,5x,0;8,0,-a,5y,0;1,3,4,5z,0;3,-f,-f,60,0;1,8,8,61,0;1,1,-4,62,0;1,-4,2,63,0;\
1,1,-6,64,0;1,-4,3,65,0;1,0,-9,66,0;1,-4,0,67,0;2,f,y,68,0;2,0,-3,69,0;1,-2,-1,6a,0;1,3,1,6b,0;1,2,-3,6c,0;\
1,-2,-2,6d,0;1,2,-2,6e,0;1,0,a,6f,0;e,-7,3,6g,0;1,2,-1,6h,0;1,0,5,6i,0;1,-2,0,6j,0;1,-2,0,6k,0;1,-1,-4,6l,0;\
n,d,7,6m,0;1,0,0,6m,0;3,-1,5,6n,0;1,-1,-2,6o,0;1,0,3,6p,0;1,-1,2,6q,0;1,-1,1,6r,0;1,-1,1,6s,0;1,-3,2,6t,0;\
2,4,-b,6u,0;1,-1,3,6v,0;2,3,7,6w,0;1,-6,-8,6x,0;1,2,-3,6y,0;1,-3,1,6z,0;2,e,-2,70,0;1,0,-1,71,0;1,-2,2,72,0;\
1,4,-1,73,0;1,-1,2,74,0;1,0,4,75,0;1,3,4,76,0;1,-3,-6,77,0;1,5,3,78,0;1,-8,-9,79,0;1,0,-3,7a,0;1,2,0,7b,0;\
1,-9,4,7c,0;1,-2,-2,7d,0;1,3,0,7e,0;1,-2,-2,7f,0;1,4,3,7g,0;1,-1,-2,7h,0;1,0,-2,7i,0;1,1,-6,7j,0;1,2,a,7k,0;\
1,1,-1,7l,0;1,-1,1,7k,0;1,0,-5,7m,0;2,2,-1,7n,0;1,-2,-5,7o,0;4,4,0,7p,0;2,1,4,7q,0;1,1,2,7r,0;1,-4,-a,7s,0;\
8,-2,r,7t,0;1,0,4,7u,0;1,-1,1,7v,0;4,3,1,7w,2;2,3,6,7x,2;3,-1,-1,7y,2;1,-1,-3,7z,2;1,5,7,80,2;7,-6,1,81,2;\
1,1,-2,82,2;1,-2,-1,83,2;1,-1,-2,84,2;1,-6,-7,85,2;3,7,4,86,2;k,-h,-4,87,0;1,4,2,88,0;2,-1,2,89,0;1,-2,-5,8a,0;\
1,5,5,8b,0;1,2,-1,8c,0;6,-1,5,8d,0;1,1,-1,8e,0;1,6,4,8f,0;1,-1,2,8g,0;1,-2,-1,8h,0;1,-1,-7,8i,0;1,1,5,8j,2;\
1,1,-1,8k,2;1,0,-3,8l,2;1,8,a,8m,0;2,-4,-2,8n,2;1,0,-2,8o,2;1,-1,-3,8p,0;1,-1,-4,8q,0;1,-2,-2,8r,0;1,1,-1,8s,0;\
1,2,1,8t,0;3,5,9,8u,2;1,3,2,8v,2;1,1,2,8w,0;1,3,1,8x,2;1,-1,-3,8y,0;6,-9,4,8z,0;1,-3,-3,90,0;1,-2,3,91,2;\
1,-1,-2,92,0;1,0,-2,93,0;7,b,6,94,0;1,1,2,95,2;1,0,2,96,2;1,2,-4,97,0;1,1,1,98,2;1,2,-1,99,2;1,0,-2,9a,2;\
c,-3,9,9b,0;3,0,4,9c,2;1,2,-8,9d,0;1,1,3,9e,0;1,2,1,9f,0;1,0,-3,9g,0;1,3,2,9h,0;1,-3,-5,9i,0;6,-3,9,9j,0;\
c,-10,-n,9k,0;1,3,0,9l,0;1,0,5,9m,2;1,0,-6,9n,0;1,4,9,9o,2;1,-6,-6,9p,0;1,1,2,9q,0;1,-3,-5,9r,2;1,0,2,9s,2;\
1,-2,0,9t,2;1,2,3,9u,2;1,0,6,9v,2;1,-3,3,9w,2;4,7,-2,9x,2;1,2,-3,9y,2;1,4,4,9z,2;1,2,1,a0,2;1,-3,1,a1,2;\
1,-1,2,a2,2;2,-1,1,a3,2;1,1,4,a3,2;1,3,-1,a4,2;1,2,0,a5,2;1,3,d,a6,2;1,-a,-e,a7,2;1,1,a,a8,2;1,-2,8,a9,2;\
1,5,-c,aa,2;4,4,-5,ab,2;1,1,4,ac,2;1,1,0,ad,2;1,1,0,ae,2;1,-5,0,af,2;1,1,4,ag,2;1,1,1,ah,2;1,3,-2,ai,2;\
2,-6,1,aj,2;1,-2,-1,ak,2;1,0,3,al,2;1,5,8,am,2;2,-6,6,an,2;1,-5,0,ao,3;1,-9,-m,ap,0;1,2,f,aq,0;1,-2,-6,ar,0;\
1,c,-a,as,2;2,-1,3,at,2;2,-2,4,au,2;1,-4,-1,av,2;1,4,-4,aw,2;2,-5,-5,ax,2;1,c,-i,ay,2;3,-3,-2,az,2;1,5,1,b0,2;\
1,-3,2,b1,2;1,3,5,b2,2;1,-1,-3,b3,2;1,2,1,b4,2;1,0,3,b5,2;1,4,1,b6,2;1,-1,-2,b7,2;1,1,-2,b8,0;1,-3,-2,b9,0;\
1,1,7,ba,2;1,-1,1,bb,2;1,0,4,bc,2;1,-2,-5,bd,2;1,-1,-1,be,2;1,3,8,bf,2;1,5,-4,bg,2;1,2,1,bh,2;1,-4,1,bi,2;\
2,-1,4,bj,2;1,2,1,bk,2;1,-1,3,bl,2;1,-7,-d,bm,2;2,-3,-6,bn,2;1,k,u,bo,2;1,0,-2,bo,2;7,0,0,bo,2;4,1,7,bp,2;\
1,1,4,bq,2;1,0,4,br,2;1,-3,-2,bs,2;1,-6,1,bt,2;1,6,-6,bu,2;1,-2,1,bv,2;1,-1,4,bw,2;1,4,-i,bx,2;1,5,-3,by,2;\
1,-5,b,bz,2;1,-2,-3,c0,2;1,-3,3,c1,2;1,2,-7,c2,2;1,-5,-4,c3,2;1,2,3,c4,2;1,-2,0,c5,2;2,4,-2,c6,2;1,0,7,c7,2;\
1,-1,-3,c8,2;1,-3,2,c9,2;1,5,6,ca,2;1,-2,3,cb,2;1,-2,-1,cc,2;1,-2,2,cd,2;1,0,d,ce,3;2,6,-v,cf,2;1,-2,-3,cg,2;\
1,-1,0,ch,2;2,0,-3,ci,2;1,2,0,cj,2;1,2,1,ck,2;1,-1,-2,cl,2;1,0,-2,cm,2;1,0,-2,cn,2;3,3,h,co,2;1,-1,-3,cp,2;\
1,0,-5,cq,2;2,-2,0,cr,2;1,3,0,cs,2;5,1,9,ct,2;1,1,2,cu,2;9,1,-8,cv,2;1,0,-5,cw,2;1,-2,-5,cx,2;1,-1,0,cy,2;\
1,2,3,cz,2;6,0,a,d0,2;1,3,3,d1,2;1,1,0,d2,2;1,4,1,d3,2;1,7,-3,d4,2;1,-3,-4,d5,2;1,1,3,d6,2;1,1,-3,d7,2;\
2,-9,6,d8,2;1,0,2,d9,2;1,4,2,da,2;1,0,-2,db,2;1,-2,-4,dc,2;1,1,0,dd,2;1,1,2,de,3;3,-19,-s,df,0;1,4,-3,dg,0;\
1,-3,1,dh,0;1,1,-1,di,0;1,0,3,dj,0;1,1,0,dk,0;1,1,6,dl,0;1,-2,0,dm,0;1,2,-4,dn,0;1,-1,0,do,0;2,-3,-2,df,0;\
3,0,2,dp,0;1,-1,2,dq,0;1,0,0,dr,0;1,0,1,ds,0;1,0,4,dt,0;2,-1,-3,dt,0;2,0,1,du,0;1,0,1,dv,0;1,0,4,dw,0;\
8,1,-5,dx,0;1,2,4,dy,0;b,-6,1,dz,0;1,-3,-8,e0,0;1,-3,1,e1,0;1,3,2,e2,0;5,-2,1,e3,0;1,-2,0,e4,0;1,1,8,e5,0;\
2,2,-2,e6,0;4,-6,-2,e7,0;2,8,d,e8,0;1,-2,-4,e9,0;1,-1,6,ea,0;1,-2,6,eb,0;1,0,-b,ec,0;1,-6,-6,ed,0;1,0,-6,ee,4;\
1,-4,4,ef,4;1,2,-4,eg,4;1,-2,0,eh,4;1,-1,-4,ei,4;1,-4,-1,ej,4;1,-3,-5,ek,4;1,8,2,el,4;5,1,e,em,0;2,4,9,en,0;\
2,2,1,eo,0;1,0,-7,ep,0;5,-c,-3,eq,4;1,1,-4,er,4;1,2,6,es,0;1,7,-d,et,4;2,2,0,eu,4;1,3,0,ev,4;1,4,-4,ew,4;\
1,-1,-5,ex,4;1,-6,5,ey,4;3,-g,a,ez,4;1,3,a,f0,4;1,-4,-3,f1,4;1,1,3,f2,4;1,-3,7,f3,4;1,2,5,f4,4;1,3,4,f5,4;\
3,4,-9,f6,4;1,-2,8,f7,4;1,-2,-3,f8,4;1,-2,8,f9,4;4,-2,-1,fa,4;1,-2,-h,fb,4;1,0,2,fb,4;1,-5,-7,fc,4;1,7,-2,fd,4;\
1,-3,-7,fe,4;2,-3,1,ff,4;1,9,h,fg,4;1,-7,-3,fh,4;1,1,-5,fi,4;1,-7,-4,fj,4;3,3,8,fk,4;1,1,9,fl,4;1,1,4,fm,4;\
2,2,1,fn,4;1,-7,-5,fo,4;1,0,-7,fp,4;3,6,6,fq,4;1,1,0,fr,4;1,-c,-8,fs,4;1,-5,1,ft,4;1,6,d,fu,4;1,-6,0,fv,4;\
1,e,1,fw,4;1,-4,4,fx,4;2,k,9,fy,4;1,0,1,fy,4;4,-3,-f,fz,4;2,4,2,g0,4;1,2,j,g1,4;3,-5,1,g2,4;1,2,-c,g3,4;\
1,-1,-4,g4,4;1,0,2,g5,4;1,c,-1,g6,4;1,-3,d,g7,4;1,-8,-2,g8,4;1,-4,a,g9,4;1,-2,-6,ga,4;2,9,-6,gb,4;1,8,3,gc,4;\
1,-c,4,gd,4;1,8,-8,ge,4;1,-6,-7,gf,4;1,3,-1,gg,4;1,8,h,gh,4;1,-7,-1,gi,4;3,-7,-5,gj,4;1,-7,3,gk,4;1,-2,6,gl,4;\
1,-4,-1,gm,4;1,2,4,gn,4;1,-9,-3,go,4;1,c,-a,gp,4;1,4,-2,gq,4;3,4,-2,gr,4;1,0,1,gs,4;1,-1,-2,gt,4;1,0,-3,gu,4;\
2,-1,0,gv,4;1,-2,-2,gw,4;3,2b,-10,gx,5;1,1,1,gx,5;1,0,0,gx,5;8,0,0,gx,5;2,-3,-7,gy,5;1,-2,-1,gz,5;1,1,-2,h0,5;\
1,-2,2,h1,5;1,-1,-1,h2,5;1,1,-3,h3,5;2,4,-2,h4,5;3,-6,1,h5,5;1,0,-5,h6,5;1,-2,-1,h7,5;1,0,4,h8,5;2,0,-5,h9,5;\
1,-3,1,ha,5;6,b,e,hb,5;1,0,-3,hc,5;1,-1,1,hd,5;1,2,-3,he,5;5,2,6,hf,5;1,1,-2,hg,5;3,1,2,hh,5;6,2,-1,hi,5;\
1,0,1,hj,5;1,0,3,hk,5;2,1,3,hl,5;1,1,2,hm,5;1,2,1,hn,5;5,-7,-6,ho,5;2,2,2,hp,5;2,-1,1,hq,5;1,-3,1,hr,5;\
4,3,3,hs,5;1,3,1,ht,5;1,-6,0,hu,5;1,1,2,hv,5;c,1,-1,hw,5;1,2,1,hx,5;f,-a,-v,hy,5;2,0,-4,hz,5;3,-1,-5,i0,5;\
4,-4,-1,i1,5;1,2,-2,i2,5;1,-2,-1,i3,5;1,-2,-4,i4,5;1,1,-3,i5,5;1,-3,-3,i6,5;6,5,7,i7,5;1,3,3,i8,5;2,-2,-c,i9,5;\
1,0,7,ia,5;m,3,n,ib,5;1l,7,6,ic,5;1,-1,3,id,5;1,3,0,ie,5;2k,7,-3,if,5;1,-1,0,if,5;2,0,0,if,5;1,0,0,if,5;\
a,-6,-3,ig,5;2,-5,-8,ih,5;2,-1,3,ii,5;4,a,3,ij,5;3,3,-1,ik,5;8,3,e,il,3;3,4,-1,im,6;2,5,a,in,6;2,-1,-6,io,6;\
5,-1,6,ip,6;5,4,3,iq,6;3,3,-4,ir,6;1,-3,-3,is,6;6,1,7,it,6;2,1,4,iu,6;1,2,-3,iv,6;1,2,8,iw,6;10,-q,-11,ix,5;\
5,-4,-5,iy,5;1,-4,-a,iz,5;8,5,6,j0,5;2,6,7,j1,5;2c,7,1h,j2,3;1,-1,-1,j2,3;1,0,0,j2,3;1,-1,1,j2,3;1,3,2,j2,3;\
1,-3,-6,j2,3;7,-1,-2,j3,3;1,-1,-4,j4,3;1,-2,-2,j5,3;1,1,-2,j6,3;1,3,4,j7,3;1,-1,-4,j8,3;1,0,-6,j9,3;2,-4,4,ja,3;\
3,1,-4,jb,5;2,-3,0,jc,5;7,8,f,jd,3;1,1,2,je,3;1,1,-2,jf,3;1,1,5,jg,3;1,2,2,jh,3;1,-1,1,ji,3;1,1,4,jj,3;\
2,1,6,jk,7;2,-2,-6,jl,3;1,0,4,jm,3;1,3,5,jn,7;1,1,3,jo,7;7,-8,-f,jp,3;1,1,2,jq,3;1,1,3,jr,3;1,-3,-7,js,3;\
1,0,5,jt,3;1,-2,-2,ju,3;1,1,-3,jv,3;2,0,-4,jw,3;2,-1,2,jx,3;1,0,-3,jy,3;1,-1,2,jz,3;1,0,2,k0,3;7,0,-5,k1,3;\
3,-4,-2,k2,3;1,-2,-4,k3,3;1,-1,4,k4,3;q,g,6,k5,3;1,0,-4,k6,3;1,0,-4,k7,3;1,0,-3,k8,3;1,0,-4,k9,3;1,0,-4,ka,3;\
2,-4,-8,kb,3;2,2,6,kc,3;1,-2,-2,kd,3;2,-2,-7,ke,3;1,-2,-6,kf,3;2m,b,t,kg,3;2,3,-1,kh,3;1,1,-2,ki,3;1,-1,-4,kj,6;\
1,2,7,kk,3;1,1,3,kl,3;1,0,-4,km,3;1,0,-5,kn,6;2,-5,-1,ko,3;2,0,-4,kp,3;1,-2,-3,kq,3;9,2,h,kr,3;1,2,4,ks,3;\
2,-2,3,kt,3;1,0,2,ku,3;2,1,5,kv,3;2,4,1,kw,3;2,0,-5,kx,3;1,-1,9,ky,3;1,2,0,kz,3;1,-1,2,l0,3;1,-1,2,l1,3;\
1,2,2,l2,3;1,-2,-l,l3,3;e,3,c,l4,3;12,7,-5,l5,6;2,-1,-4,l6,6;1,3,-4,l7,6;2,1,d,l8,6;1,0,-5,l9,6;1,1,-5,la,6;\
5,0,5,lb,6;1,2,-1,lc,6;1,0,4,ld,8;8,-6,2,le,6;1,0,2,lf,6;1,-2,3,lg,6;1,0,2,lh,6;1,0,2,li,6;1,-1,5,lj,6;\
1,2,-1,lk,6;1,-4,-2,ll,6;1,1,-b,lm,6;2,-1,4,ln,6;a,2,-8,lo,6;1,-2,0,lp,6;9,1,-2,lq,6;1,0,-4,lr,6;1,1,-4,ls,6;\
1,-2,-5,lt,6;1,4,3,lu,6;1,1,1,lv,6;6,-7,-2,lw,6;1,0,8,lx,6;9,0,-c,ly,6;9,6,-2,lz,6;1,-1,2,m0,6;1,0,-3,m1,6;\
1,-1,-2,m2,6;1,-1,-5,m3,6;1,-2,-2,m4,6;1,6,6,m5,6;1,-2,-4,m6,6;b,7,0,m7,6;2,-2,1,m8,6;1,-2,0,m9,6;1,0,-4,ma,6;\
1,3,-1,mb,6;1,-2,-3,mc,6;1,0,-4,md,6;1,0,-3,me,6;4,-2,-1,mf,6;2,0,-2,mg,6;1,7,a,mh,6;1,-2,-4,mi,6;6,2,8,mj,6;\
1,2,1,mk,6;1,2,1,ml,6;1,0,-4,mm,6;1,1,-1,mn,6;6,-4,9,mo,6;1,2,0,mp,6;2,2,4,mq,6;7,-6,-1,mr,6;1,2,1,ms,6;\
1,3,2,mt,6;2,-5,1,mu,6;1,0,5,mv,6;3,-3,-9,mw,6;2,1,3,mx,6;1,0,3,my,6;1,-2,1,mz,6;1a,-18,l,n0,3;1,0,4,n0,3;\
1,0,-4,n0,3;1,0,4,n0,3;1,3,0,n0,3;1,-4,0,n0,3;1,1,2,n0,3;1,-1,-4,n0,3;1,1,-2,n0,3;2,0,1,n0,3;1,0,3,n0,3;\
1,1,-2,n0,3;1,0,2,n0,3;1,0,1,n0,3;1,-2,2,n0,3;3,-1,-9,n0,3;1,0,-4,n0,3;1,1,-3,n0,3;4,1,d,n0,3;3,1,-6,n0,3;\
2,-1,6,n0,3;1,0,0,n0,3;2,2,-7,n1,3;1,1,-3,n2,3;1,0,-4,n3,3;1,1,-2,n4,3;1,0,-2,n5,3;1,-1,f,n6,3;1,2,0,n7,3;\
1,-5,-1,n0,3;1,0,0,n0,3;1,0,0,n0,3;1,4,-1,n8,3;1,0,-2,n9,3;1,1,-7,na,3;1,1,6,nb,3;1,0,-3,nc,3;1,-3,a,nd,3;\
1,0,2,ne,3;1,1,-d,nf,3;1,-4,8,n0,3;2,5,4,ng,3;1,2,-1,nh,3;1,2,-6,ni,3;9,-6,a,nj,3;2,0,3,nk,3;1,-3,1,nl,3;\
1,2,3,nm,3;1,0,3,nn,3;3,-1,-8,no,3;1,-1,-1,no,3;1,-1,2,np,3;1,-1,-2,nq,3;1,0,5,nr,3;1,0,2,ns,3;1,0,4,nt,3;\
1,-1,-2,nu,3;4,-1,3,nv,3;1,-1,-3,nw,3;1,2,-d,nx,3;1,-2,-5,nx,3;1,-2,6,ny,3;1,-2,0,nz,3;1,-4,-2,o0,3;1,2,-4,o1,3;\
6,9,3,o2,3;1,-7,-2,o3,3;1,7,1,o4,3;1,-2,1,o5,3;1,-f,3,o6,3;b,c,a,o7,3;1,-1,3,o8,3;1,5,-7,o9,3;1,-3,2,oa,3;\
1,-4,4,ob,3;1,0,-4,oc,3;1,-3,0,od,3;6,9,-7,oe,3;1,-2,4,of,3;1,-2,1,og,3;1,-1,-3,oh,3;1,-2,1,oi,3;1,-2,1,oj,3;\
1,0,-1,ok,3;4,-1,-3,ol,3;c,9,-6,om,3;1,-1,-2,on,3;2,-2,-2,oo,3;1,-2,-1,op,3;2,-4,-3,oq,3;2,1,5,or,3;1,-5,0,os,3;\
1,0,4,ot,3;1,4,0,ou,3;1,-5,-7,ov,3;1,3,2,ow,3;1,-3,-5,ox,3;1,2,0,oy,3;d,e,6,oz,3;1,-1,-2,p0,3;1,-1,-1,p1,3;\
1,-1,-4,p2,2;1,2,-1,p3,3;1,0,-5,p4,3;1,-2,-2,p5,2;1,2,-2,p6,3;3,-4,c,p7,2;1,-2,-1,p8,3;1,2,-4,p9,2;1,-2,-3,pa,2;\
1,-1,-6,pb,2;g,b,e,pc,3;1,1,-7,pd,3;1,-3,1,pe,3;1,1,-2,pf,3;1,1,-2,pg,3;1,2,1,ph,3;1,0,-2,pi,3;2,1,-2,pj,2;\
2,-9,-3,pk,2;1,2,2,pl,2;1,2,1,pm,2;1,1,0,pn,2;1,2,-3,po,2;9,4,-3,pp,3;1,1,2,pq,3;6,-1,-5,pr,3;1,2,-3,ps,3;\
1,1,4,pt,3;1,1,-3,pu,3;1,-4,-3,pv,3;1,2,9,pw,3;1,1,-a,px,3;c,5,q,py,3;1,1,8,pz,3;1,1,-9,q0,3;1,1,9,q1,7;\
1,-2,6,q2,7;1,-2,-4,q3,3;1,-2,2,q4,3;1,2,-6,q5,3;5,-1,-3,q6,3;1,5,-1,q7,3;1,0,4,q8,3;2,-6,-5,q9,3;1,-3,0,qa,3;\
1,0,-2,qb,3;2,2,-2,qc,3;1,-2,-1,qd,3;1,3,-4,qe,3;1,3,5,qf,3;1,0,-4,qg,3;6,-f,-a,qh,2;2,b,b,qi,3;1,-2,-3,qj,3;\
1,-2,-1,qk,2;1,-4,-6,ql,2;1,-2,-1,qm,2;6,g,i,qn,3;1,3,3,qo,3;1,0,2,qp,3;1,2,4,qq,3;1,2,2,qr,3;1,0,4,qs,3;\
1,-4,-6,qt,3;4,-c,8,qu,3;1,4,2,qv,3;2,2,-3,qw,3;1,1,0,qx,3;1,0,-2,qy,7;1,0,5,qz,3;1,-1,4,r0,3;3,2,-2,r1,3;\
1,1,-2,r2,3;1,1,2,r3,3;1,2,0,r4,3;2,-2,-3,r5,3;4,-9,-2,qu,3;1,1,2,r6,3;1,-1,3,r7,3;1,2,2,r8,3;1,-1,1,r9,3;\
1,-3,1,ra,3;y,k,e,rb,3;2,-1,-3,rc,3;1,-2,1,rd,3;2,-3,-2,re,3;1,3,4,rf,3;1,1,2,rg,3;1,0,3,rh,3;4,2,-7,ri,3;\
1,1,-1,rj,3;1,1,-2,rk,3;1,-2,0,rl,3;1,2,6,rm,3;1,1,-3,rn,3;3,0,-4,ro,3;k,-h,-3,rp,3;1,0,1,rp,3;b,-1,3,rq,3;\
1,2,3,rr,3;1,-5,-8,rs,3;1,-1,3,rt,3;1,6,8,ru,3;1,-4,-4,rv,3;1,2,2,rw,3;1,-6,-9,rx,3;2,8,-3,ry,3;1,1,2,rz,3;\
1,2,-1,s0,3;1,1,3,s1,3;1,2,-1,s2,3;1,-3,-6,s3,3;1,2,1,s4,3;1,3,0,s5,3;1,-1,7,s6,3;3,-d,5,s7,3;1,-3,1,s8,3;\
1,-2,-2,s9,3;1,4,4,sa,3;1,-3,5,sb,3;1,2,-5,sc,3;1,-3,2,sd,3;1,3,2,se,3;d,2,-2,sf,3;1,0,5,sg,3;1,3,-4,sh,3;\
1,-2,0,si,3;1,-1,1,sj,3;1,2,9,sk,3;5,3,-7,sl,3;1,2,-2,sm,3;1,1,-1,sn,3;1,-1,4,so,3;7,2,-9,sp,3;1,2,-5,sq,3;\
1,0,7,sr,3;1,2,-2,ss,3;1,0,3,st,3;r,-o,-c,su,3;1,-4,5,sv,3;2,5,-1,sw,3;1,2,-1,sx,3;1,0,3,sy,3;2,-5,-4,sz,3;\
2,7,0,t0,3;1,2,2,t1,3;i,-5,4,t2,3;1,-2,-1,t3,3;1,-1,3,t4,3;1,2,4,t5,3;1,2,0,t6,3;1,-2,4,t7,3;1,-5,3,t8,3;\
1,-1,-7,t9,3;5,9,-1,ta,3;7,-1,6,tb,3;1,4,1,tc,3;1,-3,2,td,3;1,4,1,te,3;2,-7,1,tf,3;1,6,4,tg,3;1,1,4,th,3;\
17,-m,-u,ti,3;2,-1,0,ti,3;1,1,-2,ti,3;1,-2,2,ti,3;3,1,0,ti,3;1,-1,-2,ti,3;1,1,2,ti,3;3,3,2,tj,3;1,-1,-3,tj,3;\
1,3,8,tk,3;1,3,1,tl,3;1,-3,4,tm,3;1,0,-8,tn,3;1,2,a,to,3;1,-4,9,tp,3;3,0,-h,tq,3;1,-1,7,tr,3;1,-1,-8,ts,3;\
1,-1,1,tt,3;1,0,-3,tu,3;1,4,-5,tv,3;1,1,-3,tw,3;1,1,1,tx,3;2,-9,-2,ty,3;1,-2,1,tz,3;1,2,2,u0,3;1,3,-2,u1,3;\
1,-1,-2,u2,3;1,2,-1,u3,3;2,-3,-5,u4,3;7,-1,d,u5,3;1,-2,3,u6,3;1,-1,-5,u7,3;5,5,6,u8,3;1,-1,1,u9,3;1,-1,3,ua,3;\
1,0,3,ub,3;1,1,-2,uc,3;1,1,5,ud,3;1,-4,-1,ue,3;3,8,-h,uf,3;1,1,-4,ug,3;1,-2,0,uh,3;1,2,-4,ui,3;1,-3,-1,uj,3;\
6,5,d,uk,3;1,3,1,ul,3;1,1,5,um,3;1,-3,-4,un,3;q,-e,3,uo,3;2,-1,1,up,3;1,-2,2,uq,3;1,0,4,ur,3;1,2,-4,us,3;\
1,-3,8,ut,3;1,1,3,uu,3;4,0,-d,uv,3;2,-6,1,uw,3;1,-1,-5,ux,3;1,-b,-8,uy,3;1,8,b,uz,3;1,-2,1,v0,3;1,-6,3,v1,3;\
4,e,0,v2,3;1,-6,5,v3,3;1,1,-h,v4,3;1,-3,1,v5,3;r,d,4,v6,3;1,-1,-4,v7,3;1,0,-4,v8,3;1,-5,2,v9,3;1,0,-c,va,3;\
1,-4,5,vb,3;1,b,8,vc,3;4,-1,-7,vd,3;1,1,-1,ve,3;1,0,-3,vf,3;1,0,-6,vg,3;1,-6,-6,vh,3;4,-5,3,vi,3;1,-2,2,vj,3;\
1,-5,-2,vk,3;1,2,8,vl,3;2,-8,0,vm,3;1,9,-d,vn,3;1,-1,-3,vo,3;1,0,-3,vp,3;2,-3,1,vq,3;1,-2,6,vr,3;1,-7,-1,vs,3;\
1,5,-a,vt,3;1,-4,-1,vu,3;1,-3,2,vv,3;7,b,0,vw,3;8,k,1r,vx,3;1,-d,a,vy,4;1,e,-c,vx,3;1,2,-6,vz,3;1,4,9,w0,3;\
1,-5,-2,w1,3;1,-2,5,w2,3;1,2,6,w3,3;5,-6,-b,w4,3;1,-2,-4,w5,3;1,3,6,w6,3;1,-3,2,w7,3;1,2,4,w8,3;2,-2,b,w9,3;\
4,-2,-f,wa,3;1,-4,5,wb,3;1,-3,-3,wc,3;1,5,-5,wd,3;1,-4,-3,we,3;q,h,5,wf,3;1,2,3,wg,3;1,3,3,wh,3;1,-5,7,wi,3;\
1,5,8,wj,3;1,-2,1,wk,3;1,3,-4,wl,3;2,-6,4,wm,3;2,-2,c,wn,3;1,1,c,wo,3;1,-9,-6,wp,3;10,-u,-u,wq,4;1,-3,7,wr,4;\
1,1,-9,ws,4;1,7,-6,wt,4;1,-2,6,wu,4;1,-s,-1,wv,4;1,3,-7,ww,4;1,b,g,wx,4;1,-5,-d,wy,4;2,-1,4,wz,4;1,f,7,x0,4;\
1,4,1,x1,4;1,-2,3,x2,4;1,6,-9,x3,4;2,2,-q,x4,4;1,0,4,x5,4;1,2,2,x6,4;1,3,7,x7,4;1,-19,-5,x8,4;2,p,7,x9,4;\
1,1,-4,xa,4;1,-9,-3,xb,4;1,4,4,xc,4;1,2,-5,xd,4;1,-8,-2,xe,4;1,-4,1,xf,4;1,-5,3,xg,4;1,o,4,xh,4;1,1,4,xi,4;\
1,-4,4,xj,4;1,-4,-3,xk,4;1,5,-5,xl,4;1,0,-4,xm,4;2,b,6,xn,4;1,-5,-3,xo,4;1,-1,4,xp,4;1,2,-e,xq,4;2,-4,6,xr,4;\
1,-2,-5,xs,4;1,-3,1,xt,4;1,9,-4,xu,4;1,-4,-2,xv,4;1,-3,2,xw,4;1,2,-4,xx,4;1,5,9,xy,4;2,-5,-b,xz,4;1,0,-4,y0,4;\
1,3,1,y1,4;1,8,0,y2,4;1,-5,0,y3,4;1,1,4,y4,4;1,-2,2,y5,4;3,-5,-e,y6,4;1,-5,2,y7,4;2,a,-9,y8,4;2,-7,5,y9,4;\
1,-1,-2,ya,4;1,-2,1,yb,4;1,6,1,yc,4;2,1,4,yd,4;1,-2,-b,ye,4;1,5,9,yf,4;1,-3,-3,yg,4;1,1,-1,yh,4;1,-1,-2,yi,4;\
1,-3,0,yj,4;1,-2,-4,yk,4;1,1,0,yl,4;1,-4,3,ym,4;3,b,1g,yn,4;1,1,3,yo,4;1,7,7,yp,4;1,6,g,yq,4;1,-c,-o,yr,4;\
1,2,0,ys,4;1,7,u,yt,4;1,2,-c,yu,4;2,-9,-e,yv,4;1,5,1,yw,4;1,-9,6,yx,4;1,5,-3,yy,4;1,1,b,yz,4;1,-4,0,z0,4;\
1,8,-6,z1,4;1,2,a,z2,4;1,b,e,z3,4;1,2r,-2b,z4,9;1,0,2,z4,9;1,0,-2,z4,9;3,0,0,z4,9;4,0,0,z4,9;1,0,0,z4,9;\
8,0,0,z4,9;1,0,0,z4,9;1,0,0,z4,9;a,0,0,z4,9;1,0,1,z4,9;8,0,1,z4,9;1,-4,3,z4,8;1,4,-3,z4,9;1,-4,3,z4,8;\
9,3,-3,z4,9;1,0,2,z4,9;1,-1,-1,z4,9;1,1,-3,z4,9;1,1,-1,z4,9;1,1,1,z4,9;1,1,3,z4,9;1,-1,1,z4,9;1,-4,-2,z4,9;\
b,3,-2,z4,9;5,0,0,z4,9;e,0,2,z4,9;2,0,-2,z4,9;a,-3,1,z5,8;1,1,-1,z6,8;1,-2,1,z7,8;1,0,-3,z8,8;1,-1,-3,z9,8;\
1,-1,4,za,8;1,-2,-1,zb,8;1,1,-2,zc,7;4,0,-2,zd,7;2,-2,0,ze,7;1,1,-3,zf,7;1,-1,-1,zg,7;1,-2,-3,zh,8;1,3,0,zi,7;\
5,6,9,zj,8;1,0,-2,zk,8;1,4,e,zl,9;1,-1,3,zm,9;1,-2,-4,zn,8;5,-3,1,zo,8;1,0,4,zp,8;9,0,-8,zq,8;1,-4,2,zr,7;\
1,2,0,zs,8;1,-2,3,zt,7;1,-2,-2,zu,7;1,1,-6,zv,8;1,-1,0,zw,8;5,3,1,zx,8;1d,-4,2,zy,8;1,-1,-3,zz,8;1,-2,1,100,7;\
2,1,6,101,7;1,-3,0,102,8;1,0,-4,103,7;e,4,-8,104,8;1,1,-1,105,8;1,0,4,106,8;1,-2,-1,107,8;1,-3,0,108,7;\
1,-1,0,109,7;1,-2,-1,10a,7;1,-2,5,10b,7;3,5,-1,10c,7;1,-2,1,10d,7;1,1,1,10e,7;8,2,-c,10f,8;1,3,1,10g,8;\
1,-1,-3,10h,8;1,0,-4,10i,7;1,-3,9,10j,8;1,-2,0,10k,7;5,1,-4,10l,7;1,1,-5,10m,8;1,1,-1,10n,8;1c,c,v,10o,8;\
1,1,2,10p,a;1,-2,0,10q,8;1,1,3,10r,a;5,2,3,10s,a;2,-3,1,10t,a;1,5,4,10u,a;1,-3,3,10v,a;1,-2,2,10w,a;1,-1,2,10x,a;\
1,-1,1,10y,a;5,4,-1,10z,a;1,3,-3,110,a;1,-4,5,111,a;1,-2,2,112,a;7,3,-1,113,a;1,0,1,114,a;1,1,2,115,a;\
1w,-5,-r,116,8;8,-2,2,117,8;1,-2,-2,118,8;1,1,-2,119,7;1,-2,-2,11a,7;1,6,6,11b,8;1,-4,4,11c,8;1,-2,-4,11d,8;\
1,-2,-3,11e,8;1,-3,-1,11f,8;1,5,1,11g,8;2,1,-1,11h,7;1,5,8,11i,8;1,-2,1,11j,8;1,-7,-6,11k,8;1,-2,0,11l,8;\
1,-2,-6,11m,8;5,1,c,11n,8;1,4,-3,11o,8;1,2,2,11p,8;1,-2,0,11q,8;1,-2,-2,11r,8;1,-2,0,11s,8;1,-1,-1,11t,8;\
1,-2,3,11u,8;3,9,6,11v,8;1,-1,1,11w,8;1,-1,0,11x,8;1,0,2,11y,8;1,-2,1,11z,8;1,0,-2,120,8;1,0,-2,121,8;\
1,-2,2,122,8;2,8,-4,123,8;1,3,2,124,8;1,-4,-4,125,8;1,3,1,126,8;2,-5,-1,127,8;1,-1,3,128,8;1,-2,-1,129,8;\
1,-3,1,12a,8;2,8,4,12b,8;1,1,-3,12c,8;1,2,2,12d,8;1,2,2,12e,8;1,1,-2,12f,8;1,-3,4,12g,8;1,-1,-1,12h,8;\
1,-1,4,12i,8;1,-3,5,12j,7;1,1,-3,12k,8;n,-1,-5,12l,8;1,1,2,12m,8;1,-2,3,12n,8;1,-2,-3,12o,8;1,2,-1,12p,8;\
1,0,-2,12q,8;3,-m,-z,12r,7;1,0,0,12r,7;1,0,1,12r,7;1,0,0,12r,7;6,0,0,12r,7;3,0,-4,12s,7;1,1,1,12t,7;1,1,-4,12u,7;\
1,0,3,12v,7;7,1,3,12w,7;1,1,4,12x,7;1,1,0,12y,7;1,0,-3,12z,7;3,-5,2,130,7;4,1,-1,131,7;1,1,2,132,7;1,1,3,133,7;\
1,0,-1,134,7;1,1,2,135,3;1,0,4,136,3;1,0,2,137,3;1,2,-3,138,3;3,-5,-5,139,7;1,0,4,13a,7;9,-3,-4,13b,7;\
1,1,3,13c,7;1,-1,3,13d,7;2,-1,1,13e,7;1,0,-4,13f,7;1,-1,1,13g,7;4,1,-9,13h,7;1,-1,3,13i,7;1,-1,1,13j,7;\
1,0,2,13k,7;1,2,-1,13l,7;5,-1,-8,13m,7;2,0,2,13n,7;1,1,-4,13o,7;2,-3,-1,13p,7;1,-1,-1,13q,7;1,1,-2,13r,7;\
1,-1,-2,13s,7;2,1,8,13t,7;1,0,-2,13u,7;1,-2,-2,13v,7;1,-1,-3,13w,7;1,-1,-2,13x,7;1,3,9,13y,7;1,-1,-1,13z,7;\
1,-1,-2,140,7;c,m,16,141,7;1,0,0,141,7;4,1,0,141,7;4,-1,0,141,7;3,1,-3,142,7;1,-1,-1,143,7;1,0,-3,144,7;\
1,1,-1,145,7;1,-3,4,146,7;1,0,-3,147,7;1,-2,2,148,7;4,3,-5,149,7;1,-3,0,14a,7;1,1,2,14b,7;1,0,-6,14c,7;\
1,-2,2,14d,7;2,-2,2,14e,7;1,1,3,14f,7;3,9,6,14g,7;1,0,-4,14h,7;1,2,4,14i,7;i,-2,4,14j,7;1,-1,2,14k,7;\
1,3,-1,14l,7;1,0,3,14m,7;1,-5,-4,14n,7;1,1,2,14o,7;1,0,3,14p,7;5,-3,-8,14q,a;2,-1,4,14r,a;11,-2,-m,14s,7;\
1,-1,4,14t,7;1,-2,-5,14u,3;6,5,0,14v,7;2,0,-6,14w,7;1,-1,-2,14x,7;1,1,-4,14y,7;1,-2,-1,14z,7;1,-1,-6,150,7;\
1,6,j,151,7;1,-1,4,152,7;1,2,-b,153,7;29,-6,w,154,a;1,0,0,154,a;1,-1,-4,155,a;1,-1,-3,156,a;2,-1,4,157,a;\
1,1,4,158,b;1,2,-1,154,a;1,0,0,154,a;1,0,0,154,a;1,0,0,154,a;2,1,2,159,a;1,0,3,15a,a;1,-2,-1,15b,a;12,2,-b,15c,a;\
1,-3,-6,15d,a;3,-2,3,15e,a;18,-3,-6,15f,3;1,0,0,15f,3;a,4,-3,15g,3;1,-2,0,15h,3;1,0,-4,15i,3;1,-1,9,15j,3;\
1,-1,4,15k,b;1,-1,-2,15l,3;1,-3,2,15m,3;2,-2,-2,15n,3;3,6,-9,15o,3;1,4,6,15p,3;1,-6,2,15q,3;8,-1,-4,15r,3;\
1,-2,-2,15s,3;1,-1,3,15t,3;1,-1,-3,15u,3;1,-1,2,15v,3;1,-1,-3,15w,3;1,0,5,15x,3;4,-2,-4,15y,3;1,0,-3,15z,3;\
1,3,a,160,3;6,-3,1,161,3;2,-4,1,162,3;1,4,-3,163,3;1,-4,-1,164,3;1,8,5,165,3;19,o,i,166,a;1,0,0,166,a;\
3,1,1,166,a;8,-3,-5,167,7;1,0,-3,168,7;1,-2,1,169,7;1,5,1,16a,7;2,2,-3,16b,a;1,-1,4,16c,a;4,0,3,16d,a;\
1,1,4,16e,a;1,0,-3,16f,a;1,2,0,16g,a;1,2,1,16h,a;1,1,-1,16i,a;1,2,-1,16j,a;4,-9,4,16k,a;1,-1,0,16l,a;\
1,-2,1,16m,a;1,0,-5,16n,a;1,-2,0,16o,a;1,-2,2,16p,a;3,-2,0,16q,a;2,1,1,16r,a;1,0,-4,16s,a;1,-3,6,16t,a;\
2,-2,2,16u,a;7,1,-7,16v,a;1,0,3,16w,a;2,-2,-3,16x,a;1,-1,0,16y,a;1,2,-2,16z,a;4,h,-1,170,a;1,2,-1,171,a;\
1,2,-3,172,a;6,3,4,173,a;2,1,1,174,a;1,-3,-1,175,a;1,5,-2,176,a;1,-4,8,177,a;1,0,2,178,a;1,1,1,179,a;\
1,-2,1,17a,a;1,-2,-2,17b,a;1,9,-3,17c,a;2,-2,-2,17d,a;1,-2,2,17e,a;1,3,3,17f,a;1,-1,1,17g,a;h,-e,3,17h,a;\
1,2,3,17i,a;2,0,-3,17j,a;1,1,2,17k,a;1,3,-2,17l,a;1,-2,-1,17m,a;4,0,-3,17n,a;1,-1,8,17o,a;3,2,0,17p,a;\
2c,3,3,17q,a;1,1,1,17q,a;9,-1,1,17r,a;2,-2,-1,17s,a;1,1,-5,17t,a;9,1,3,17u,a;1,1,0,17v,a;2,0,-4,17w,a;\
7,4,6,17x,a;1,-1,2,17y,a;1,1,-3,17x,a;1,-3,1,17z,a;1,2,-3,180,a;1,0,-4,181,a;5,-9,7,182,a;1,2,3,183,a;\
1,-1,0,184,a;1,2,-5,185,a;1,-1,0,186,a;q,9,-6,187,a;1,2,0,188,a;1,1,0,189,a;1,1,-1,18a,a;1,-1,4,18b,a;\
1,-3,1,18c,a;n,-5,9,18d,a;1,2,-2,18e,a;2,2,1,18f,a;1,0,4,18g,a;1,2,0,18h,a;1,1,0,18i,a;6,-1,-4,18j,a;\
1,4,0,18k,a;1,-2,-1,18l,a;1,-2,-2,18m,a;1,4,0,18n,a;1,-2,-3,18o,a;1,-2,0,18p,a;4,6,6,18q,a;1,-1,2,18r,a;\
1,1,-7,18s,a;1,-2,-2,18t,a;1,-1,-4,18u,a;4,1,f,18v,a;2,-2,3,18w,a;1,-2,-1,18x,a;1,0,3,18y,a;1u,-8,-5,18z,a;\
1,0,2,18z,a;1,0,0,18z,a;2,-2,-3,18z,a;1,0,1,190,a;1,-1,-2,191,a;2,4,6,192,a;4,0,-9,193,a;1,-3,3,194,a;\
2,5,3,195,a;1,0,-2,196,a;1,0,-2,197,a;3,0,8,198,a;3,0,-2,199,a;2,3,5,19a,a;1,0,-5,19b,a;4,-7,2,19c,a;\
2,-2,-1,19d,a;4,1,3,19e,a;6,-1,-7,19f,a;1,-2,1,19g,a;1,-3,3,19h,a;1,-2,1,19i,a;7,5,-2,19j,a;1,-1,1,19k,a;\
1,-2,2,19l,a;8,f,4,19m,a;1,1,-2,19n,a;1,2,1,19o,a;1,-1,-3,19p,a;1,1,7,19q,a;1,-1,-1,19r,a;z,-i,-t,19s,a;\
1,0,2,19t,a;1,2,8,19u,a;1,2,0,19v,a;1,-1,1,19w,a;1,1,4,19x,a;5,0,-2,19y,a;a,-2,3,19z,a;2,-3,1,1a0,a;1,0,2,1a1,a;\
23,1,-e,1a2,a;3,0,-1,1a3,a;1,0,6,1a4,a;1,-1,3,1a5,a;1,-1,-3,1a6,a;1,3,4,1a7,a;1,1,4,1a8,a;2,-5,-1,1a9,a;\
1,2,-3,1aa,a;1,-2,-2,1ab,a;1,-2,0,1ac,a;1,-2,1,1ad,a;1,-2,-1,1ae,a;1,0,-1,1af,a;1,2,0,1ag,a;1,-2,4,1ah,a;\
1,4,0,1ai,a;1,3,6,1aj,a;1,-1,3,1ak,a;1,-2,-6,1al,a;1,-3,1,1am,a;1,2,2,1an,a;1,-1,-4,1ao,a;1,2,6,1ap,a;\
1,-2,-1,1aq,a;1,-2,3,1ar,a;2,-1,-3,1as,a;2,-1,-3,1at,a;2,-1,7,1au,a;2,-1,-2,1av,a;1,-2,-2,1aw,a;5,0,5,1ax,a;\
1,-3,0,1ay,a;1,2,-2,1az,a;1,-4,0,1b0,a;1,-1,-2,1b1,a;1,0,5,1b2,a;1j,n,-n,1b3,a;1,-5,-1,1b4,a;1,0,3,1b5,a;\
1,-2,-1,1b6,a;1,-2,1,1b7,a;1,2,2,1b8,a;1,-4,-2,1b9,a;4,-2,2,1ba,a;a,8,-a,1bb,a;1,-2,2,1bc,a;1,-1,2,1bd,a;\
1,-1,2,1be,a;1,1,-6,1bf,a;1,-2,1,1bg,a;1,-3,2,1bh,a;4,2,2,1bi,a;1,-2,1,1bj,a;1,-1,0,1bk,a;1,-1,-1,1bl,b;\
1,-2,2,1bm,a;1,1,1,1bn,a;5,9,-h,1bo,a;3,-1,-3,1bp,a;1,1,-2,1bq,7;72,-s,z,1br,b;2,0,-1,1br,b;1,0,-1,1br,b;\
1,1,0,1br,b;1,-2,1,1br,b;1,1,3,1br,b;1,0,-3,1br,b;2,-3,-5,1br,b;1,0,1,1bs,b;1,1,2,1bs,b;1,0,-5,1bt,b;\
1,-5,-3,1bu,b;1,8,3,1br,b;1,0,4,1br,b;1,1,-8,1bv,b;1,1,-7,1bw,b;1,3,-3,1bx,b;1,-5,4,1by,b;1,2,c,1bz,b;\
1,1,3,1bz,b;1,4,-o,1c0,b;1,-3,m,1c1,b;1,5,-4,1c2,b;1,3,-2,1c3,b;1,-5,5,1c4,b;1,4,-1,1c5,b;1,3,-2,1c6,b;\
2,-c,b,1c7,b;1,0,0,1c7,b;1,1,-3,1c8,b;1,1,4,1c9,b;1,3,1,1ca,b;1,-2,0,1cb,b;1,-2,1,1cc,b;1,2,2,1cd,b;1,2,1,1ce,b;\
1,-3,-3,1cf,b;3,5,3,1cg,a;1,-8,-3,1ch,b;1,2,3,1ci,b;1,-4,-3,1cj,b;2,-4,-4,1ck,b;1,0,-2,1cl,b;4,-2,-3,1cm,c;\
1,-2,1,1cn,d;2,-2,-8,1co,d;1,-3,4,1cp,d;4,-2,0,1cq,d;1,0,-7,1cq,d;1,-3,3,1cr,d;1,3,-5,1cs,d;1,1,e,1ct,d;\
2,-4,0,1cu,d;1,-4,0,1cv,d;1,-5,0,1cw,d;4,4,-6,1cx,d;1,6,2,1cy,d;1,-4,-e,1cz,d;4,-5,7,1d0,d;5,-4,-3,1d1,3;\
1,0,7,1d2,3;1,-1,-3,1d3,3;1,-1,6,1d4,3;g,u,-7,1d5,b;1,-4,-2,1d6,b;2,4,-4,1d7,b;1,2,-2,1d8,b;4,1,-3,1d9,b;\
2,-5,-3,1da,b;1,-1,-5,1db,b;1,5,4,1dc,b;8,3,0,1dd,b;1,1,2,1de,b;2,-5,-6,1df,b;1,6,1,1dg,b;4,1,-3,1dh,b;\
2,-4,0,1di,b;1,-1,-2,1dj,b;9,8,1,1dk,b;1,2,-2,1dl,b;1,-2,-2,1dm,b;1,1,-3,1dn,b;1,2,0,1do,b;1,2,-1,1dp,b;\
5,-6,1,1dq,b;1,-2,0,1dr,b;1,-3,0,1ds,b;2,-3,0,1dt,b;4,-7,l,1du,b;2,1,-4,1du,b;1,3,2,1dv,b;3,-6,-1,1dw,b;\
1,3,-c,1dx,b;3,-5,5,1dy,b;3,-6,1,1dz,b;1,-6,-2,1e0,b;8,b,-6,1e1,b;a,-5,1,1e2,b;4,-2,-4,1e3,b;1,-5,-3,1e4,3;\
6,v,x,1e5,b;1,2,0,1e6,b;1,2,-4,1e7,b;1,-6,3,1e8,b;1,3,-6,1e9,b;1,2,-4,1ea,b;2,3,0,1eb,b;1,2,-6,1ec,b;\
1,-2,3,1ed,b;1,2,0,1ee,b;1,-2,6,1ef,b;1,3,7,1eg,b;1,-5,-d,1eh,b;1,0,-3,1ei,b;1,-1,-2,1ej,b;3,7,d,1ek,b;\
1,-3,2,1el,b;9,4,-5,1em,b;1,-3,0,1en,b;1,1,-2,1eo,b;1,3,-2,1ep,b;1,-1,-4,1eq,b;1,-1,2,1er,b;6,-4,-3,1es,b;\
1,0,-3,1et,b;1,1,-1,1eu,b;1,-1,-5,1ev,b;1,2,2,1ew,b;1,-3,3,1ex,b;1,-2,0,1ey,b;4,6,1,1ez,b;1,1,3,1f0,b;\
7,2,-5,1f1,b;2,-1,-3,1f2,b;1,-2,-2,1f3,b;1,2,-3,1f4,b;1,-2,-2,1f5,b;9,-8,17,1f6,b;1,3,2,1f7,b;1,2,-1,1f8,b;\
1,2,-2,1f9,b;3,-3,-1,1fa,b;1,0,0,1fa,b;2,1,-1,1fb,b;1,3,-1,1fc,b;1,1,-1,1fd,b;1,2,-1,1fe,b;1,2,0,1ff,b;\
1,1,2,1fg,b;1,-4,3,1fh,b;5,-1,-6,1fi,b;1,2,-1,1fj,b;5,-7,u,1fk,e;1,0,-1,1fk,e;1,0,0,1fk,e;1,0,0,1fk,e;\
9,3,-3,1fl,e;1,-3,b,1fm,e;1,-5,-2,1fn,e;1,2,3,1fo,e;2,0,-a,1fp,e;1,-4,2,1fq,e;1,6,2,1fr,e;b,4,-a,1fs,e;\
1,-2,-3,1ft,e;1,3,1,1fu,e;1,-4,2,1fv,e;7,3,9,1fw,e;1,0,-1,1fw,e;2,-6,-a,1fx,e;1,-2,1,1fy,b;1,8,e,1fz,e;\
8,-g,-f,1g0,b;1,-3,6,1g1,b;2,3,-1,1g2,b;6,-7,-e,1g3,c;1,1,3,1g4,c;2,1,0,1g5,c;5,-3,-1,1g6,c;1,0,1,1g6,c;\
1,-2,-5,1g7,c;1,5,8,1g8,c;1,-3,2,1g9,c;1,-3,6,1ga,c;1,1,4,1gb,c;1,3,5,1gc,f;5,-3,-g,1gd,c;1,-2,-3,1ge,c;\
3,-2,0,1gf,c;1,-2,6,1gg,c;1,-2,-7,1gh,d;2,-4,6,1gi,d;1,0,-3,1gi,d;b,p,1,1gj,g;1,1,4,1gk,g;1,-2,-1,1gl,b;\
1,5,3,1gm,g;5,-6,7,1gn,g;4,1,0,1go,g;1,1,1,1gp,g;1,0,3,1gq,g;1,1,5,1gr,g;1,2,5,1gs,g;4,-5,-7,1gt,g;1,-1,2,1gu,g;\
1,-1,-5,1gv,g;6,0,9,1gw,g;1,-1,-2,1gw,g;1,-1,5,1gx,g;1,-4,-4,1gy,g;1,3,8,1gz,g;2,-4,2,1h0,g;2,4,-b,1h1,g;\
2,-1,-3,1h2,g;1,-2,-3,1h3,f;1,4,-6,1h4,g;1,-3,a,1h5,g;9,-4,1,1h6,f;2,-2,1,1h7,f;6,-3,-1,1h8,f;1,-1,-b,1h9,f;\
1,1,6,1ha,f;1,0,a,1hb,f;1,-2,5,1hc,f;1,-2,4,1hd,f;1,8,-k,1he,f;1,-7,7,1hf,f;1,0,-4,1hg,f;1,-1,8,1hh,f;\
3,-4,-9,1hi,f;1,-1,9,1hj,f;1,-2,-4,1hk,f;1,-1,a,1hl,f;1,0,-a,1hm,f;6,-4,-1,1hn,f;2,-3,-4,1ho,f;1,3,-8,1hp,f;\
2,-6,0,1hq,f;3,-5,9,1hr,f;1,-4,-e,1hs,f;2,3,9,1ht,f;7,-15,1c,1hu,h;1,-1,-2,1hu,h;2,2,-1,1hu,h;9,-4,-1,1hv,h;\
1,3,-2,1hw,h;1,-1,-1,1hx,h;1,0,-2,1hy,h;1,1,-4,1hz,h;1,0,i,1i0,h;1,3,-a,1i1,h;5,2,-1,1i2,h;1,2,0,1i3,h;\
1,-3,2,1i4,h;1,4,-5,1i5,h;1,3,1,1i6,h;1,-f,5,1i7,h;4,7,3,1i8,h;1,1,3,1i9,h;1,0,2,1ia,i;1,-4,6,1ib,i;2,3,3,1ic,i;\
1,3,5,1id,i;2,0,-a,1ie,i;1,2,1,1if,i;1,-1,-4,1ig,i;1,3,-1,1ih,i;1,0,4,1ii,i;1,2,-2,1ij,i;1,1,2,1ik,i;\
2,8,0,1il,i;1,-k,-3,1im,i;7,4,9,1in,i;1,1,1,1io,i;1,4,3,1ip,i;4,5,0,1iq,i;1,5,-1,1ir,i;2,7,-4,1is,i;6,-12,-y,1it,h;\
1,6,6,1iu,h;1,-1,-2,1iv,h;1,-1,-2,1iw,h;1,0,-6,1ix,h;1,-1,0,1iy,h;1,-1,-1,1iz,h;1,-1,-1,1j0,h;1,2,6,1j1,h;\
3,4,l,1j2,h;1,1,1,1j3,h;1,-1,5,1j4,h;8,0,-e,1j5,h;1,-1,-2,1j6,h;1,0,-3,1j7,h;1,2,-2,1j8,h;1,1,-3,1j9,h;\
1,0,4,1ja,h;1,-1,-6,1jb,h;1,-3,a,1jc,h;1,2,-g,1jd,h;1,1,1,1jd,h;1,0,0,1je,h;2,0,0,1jd,h;1,2,-2,1jd,h;\
6,1,-f,1jf,h;1,-4,e,1jg,h;1,-2,-4,1jh,h;1,-1,-5,1ji,h;2,4,7,1jj,h;2,-1,-1,1jk,h;4,-1,-3,1jl,h;9,9,b,1jm,h;\
1,-2,7,1jn,h;1,6,-3,1jo,h;1,2,-9,1jp,h;1,1,4,1jq,h;1,5,1,1jr,h;1,0,-6,1js,h;7,-i,4,1jt,h;1,1,1,1ju,h;\
1,0,3,1jv,h;1,2,-2,1jw,h;1,-3,0,1jx,h;4,1,-7,1jy,h;1,1,-3,1jz,h;1,-1,-1,1k0,h;1,-2,-3,1k1,h;1,1,3,1k2,h;\
1,-4,-6,1k3,h;1,3,-5,1k4,h;1,-1,1,1k5,h;2,5,6,1k6,h;1,1,-4,1k7,h;1,-1,-5,1k8,h;1,3,-5,1k9,h;6,-4,o,1ka,h;\
2,4,-1,1kb,h;1,3,-3,1kc,h;1,0,-a,1kd,h;1,4,-4,1ke,h;1,3,-2,1kf,h;1,-c,e,1kg,h;1,8,-3,1kh,h;4,1,-a,1ki,h;\
1,1,-4,1kj,h;1,-3,-4,1kk,h;1,3,-1,1kl,h;5,6,5,1km,h;2,-2,c,1kn,h;1,1,1,1ko,h;1,3,2,1kp,h;1,1,-5,1kq,h;\
1,4,2,1kr,h;6,-i,11,1ks,h;1,5,-2,1kt,h;2,-2,2,1ku,h;2,2,-9,1kv,h;3,4,9,1kw,h;3,8,1,1kx,h;1,-4,-9,1ky,h;\
1,5,2,1kz,h;1,1,-3,1l0,h;1,4,1,1l1,h;1,4,-6,1l2,h;1,-3,8,1l3,h;1,5,-8,1l4,h;1,-e,6,1l5,h;1,2,-3,1l6,h;\
1,3,-3,1l7,h;1,2,1,1l8,h;i,-c,5,1l9,h;1,2,-3,1la,h;1,-5,-2,1lb,h;1,5,-3,1lc,h;1,5,-3,1ld,h;1,-2,-4,1le,h;\
1,2,7,1lf,h;1,-4,4,1lg,h;b,7,-b,1lh,h;3,4,-3,1li,h;1,-5,5,1lj,h;8,2,-b,1lk,h;1,-1,4,1ll,h;1,-1,1,1lm,h;\
1,4,-6,1ln,h;1,3,-1,1lo,h;1,-2,3,1lp,h;3,3,-b,1lq,h;1,-2,-a,1lr,h;l,-13,13,1ls,h;1,-3,5,1lt,h;1,2,-2,1lu,h;\
1,-2,-2,1lv,h;1,-1,-2,1lw,h;1,-3,4,1lx,h;1,1,-2,1ly,h;1,5,5,1lz,h;1,1,6,1m0,h;4,-8,-9,1m1,h;1,-9,2,1m2,h;\
1,-1,2,1m3,h;1,-1,0,1m4,h;1,-2,3,1m5,h;3,2,0,1m6,h;1,2,0,1m7,h;1,3,0,1m8,h;2,-9,-1,1m9,h;1,1,-3,1ma,h;\
1,1,-2,1mb,h;1,-8,7,1mc,h;2,-1,2,1md,h;2,0,-1,1me,h;1,2,2,1mf,h;1,0,-2,1mg,h;1,1,2,1mh,h;1,-1,-2,1mg,h;\
1,3,4,1mi,h;1,3,-2,1mj,h;1,-5,1,1mk,h;b,2,-7,1ml,h;2,-3,-2,1mm,h;1,1,-1,1mn,h;1,0,-2,1mo,h;1,-1,0,1mp,h;\
7,3,4,1mq,h;1,-1,-2,1mr,h;1,1,-1,1ms,h;1,0,2,1mt,h;1,2,-2,1mu,h;1,2,0,1mv,h;5,-3,6,1mw,h;1,-3,-1,1mx,h;\
1,1,2,1my,h;1,1,1,1mz,h;2,-3,-3,1n0,h;6,-1,-1,1n1,h;h,h,-3,1n2,h;1,0,1,1n2,h;1,-2,-1,1n2,h;1,2,1,1n2,h;\
1,0,1,1n2,h;2,0,0,1n2,h;1,0,0,1n2,h;1,0,-3,1n3,h;4,-3,1,1n4,h;1,-1,-2,1n5,h;1,-2,0,1n6,h;1,3,0,1n7,h;\
1,-1,0,1n8,h;1,-1,-1,1n9,h;1,0,0,1na,h;1,1,-2,1nb,h;2,-4,2,1nc,h;1,0,-1,1nd,h;2,7,3,1ne,h;1,-1,-1,1nf,h;\
1,-1,-1,1ng,h;1,-1,-1,1nh,h;1,6,1,1ni,h;1,1,0,1nj,h;1,1,0,1nk,h;2,-4,1,1nl,h;1,-1,-1,1nm,h;1,2,-1,1nn,h;\
1,1,-1,1no,h;1,-1,-1,1np,h;1,2,-4,1nq,h;1,2,2,1nr,h;1,1,1,1ns,h;3,-5,6,1nt,h;1,0,0,1nu,h;1,2,0,1nv,h;\
1,1,1,1nw,h;1,7,c,1nx,h;1,-6,-b,1ny,h;1,-3,-1,1nz,h;1,1,1,1o0,h;1,3,1,1o1,h;1,2,6,1o2,h;1,-6,-6,1o3,h;\
1,3,0,1o4,h;1,1,-1,1o5,h;1,-1,2,1o6,h;1,1,0,1o7,h;1,0,0,1o8,h;1,3,3,1o9,h;1,-1,3,1oa,h;1,2,-4,1ob,h;2,-a,-3,1oc,h;\
1,1,1,1od,h;1,1,1,1oe,h;1,1,0,1of,h;1,1,2,1og,h;1,0,-3,1oh,h;1,2,3,1oi,h;6,-6,-3,1oj,h;2,-1,1,1ok,h;1,1,-1,1ol,h;\
1,0,3,1om,h;1,1,-1,1on,h;1,-3,-g,1oo,h;1,1,1,1op,h;1,0,5,1oq,h;1,-2,-1,1or,h;1,0,-3,1os,h;2,4,-2,1ot,h;\
1,-5,4,1ou,h;1,0,-2,1ov,h;1,1,-1,1ow,h;1,1,4,1ox,h;1,0,-1,1oy,h;1,0,0,1oz,h;1,2,0,1p0,h;1,1,-1,1p1,h;\
1,-3,-4,1p2,h;2,1,-1,1p3,h;1,0,-2,1p4,h;1,2,2,1p5,h;1,2c,1z,1p6,i;1,-1,0,1p6,i;3,0,0,1p6,i;2,0,0,1p6,i;\
1,0,0,1p6,i;5,1,-7,1p7,i;1,-4,-1,1p8,i;1,6,-d,1p9,i;1,-4,9,1pa,i;1,-2,-8,1pb,i;1,4,-6,1pc,i;1,-4,2,1pd,i;\
1,2,3,1pe,i;4,4,i,1pf,i;3,-4,7,1pg,i;1,1,5,1ph,i;1,0,4,1pi,i;1,0,3,1pj,i;2,-4,-17,1pk,i;1,5,-5,1pk,i;\
i,-9,1b,1pl,i;6,4,-3,1pm,i;1,1,a,1pn,i;1,-2,-5,1po,i;4,2,-e,1pp,i;1,0,2,1pq,i;1,-3,3,1pr,i;a,2,-9,1ps,i;\
1,-3,1,1pt,i;1,0,4,1pu,i;1,-3,-2,1pv,i;1,-2,0,1pw,i;4,-3,-2,1px,i;1,0,5,1py,i;1,-1,2,1pz,i;k,9,-r,1q0,i;\
2,-3,0,1q1,i;1,-4,0,1q2,i;2,-7,-4,1q3,i;1,8,-a,1q4,i;1,0,5,1q5,i;1,-3,2,1q6,i;1,1,-4,1q7,i;1,0,-3,1q8,i;\
1,-2,-2,1q9,i;1,1,2,1qa,i;6,8,a,1qb,i;4,0,-5,1qc,i;1,-1,-1,1qd,i;1,-2,3,1qe,i;2,3,-6,1qf,i;2,-j,-7,1qg,i;\
2,e,-6,1qh,i;3,5,9,1qi,i;1,-2,-1,1qj,i;3,1,4,1qk,i;1,-2,1,1ql,i;1,-1,-3,1qm,i;1,-1,-1,1qn,i;1,-1,1,1qo,i;\
1,0,-3,1qp,i;1,-1,0,1qq,i;1,-4,-1,1qr,i;1,-4,-9,1qs,i;2,h,j,1qt,i;1,1,5,1qu,i;1,1,-6,1qv,i;1,-1,-4,1qw,i;\
1,0,2,1qx,i;1,-2,-5,1qy,i;1,2,0,1qz,i;1,0,-6,1r0,i;1,2,0,1r1,i;3,-6,-1,1r2,i;1,0,-2,1r3,i;1,0,-2,1r4,i;\
1,4,-3,1r5,i;1,-7,-3,1r6,i;1,0,3,1r7,i;1,4,-1,1r8,i;4,-3,-5,1r9,i;1,-6,1,1ra,i;1,6,-1,1rb,i;1,2,-3,1rc,i;\
1,-5,0,1rd,i;4,4,-8,1re,i;2,-5,4,1rf,i;1,-2,-4,1rg,i;1,-1,4,1rh,i;1,-6,-5,1ri,i;1,8,-1,1rj,i;1,-1,-6,1rk,i;\
1,-6,-1,1rl,i;1,6,-4,1rm,i;d,n,2g,1rn,i;1,-2,-2,1ro,i;1,3,-5,1rp,i;1,2,4,1rq,i;1,1,2,1rr,i;2,4,0,1rs,i;\
4,3,5,1rt,i;1,-c,-1,1ru,i;1,6,2,1rv,i;1,4,4,1rw,i;5,-3,0,1rx,i;2,-2,3,1ry,i;1,-1,1,1rz,i;1,-1,2,1s0,i;\
2,4,0,1s1,i;2,4,1,1s2,i;3,-7,-5,1s3,i;1,-3,-4,1s4,i;1,-1,5,1s5,i;2,-1,3,1s6,i;5,3,5,1s7,i;1,-4,0,1s8,i;\
1,4,-3,1s9,i;1,3,1,1sa,i;1,-1,2,1sb,i;1,1,3,1sc,i;1,3,1,1sd,i;1,-6,2,1se,i;2,-3,-1,1sf,i;1,-5,e,1sg,i;\
2,6,-5,1sh,i;8,-c,-5,1si,i;5,6,-2,1sj,i;5,-5,-5,1sk,i;2,-7,4,1sl,i;4,6,-8,1sm,i;1,-5,2,1sn,i;1,-3,-1,1so,i;\
o,q,-l,1sp,i;1,0,-3,1sq,i;1,6,0,1sr,i;2,2,-4,1ss,i;1,-3,7,1st,i;3,0,-a,1su,j;2,-3,5,1sv,j;1,-1,-1,1sw,j;\
1,-1,-2,1sx,j;1,-5,-c,1sy,j;2,7,b,1sz,j;3,7,-3,1t0,j;3,-5,-4,1t1,j;1,2,4,1t2,j;1,-1,-8,1t3,j;1,-4,-5,1t4,j;\
24,-h,3,1t5,i;1,-1,5,1t6,i;1,1,4,1t7,i;1,-2,-2,1t8,i;2,-2,6,1t9,i;1,-2,-5,1ta,i;3,-5,4,1tb,i;1,3,1,1tc,i;\
1,0,-3,1td,i;1,0,0,1te,i;1,2,-1,1tf,i;1,0,4,1tg,i;1,1,-2,1th,i;1,1,-2,1ti,i;1,2,3,1tj,i;2,-7,-4,1tk,i;\
1,1,-1,1tl,i;1,1,-3,1tm,i;1,2,1,1tn,i;1,-5,2,1to,i;1,0,-2,1tp,i;1,-1,0,1tq,i;1,-1,-4,1tr,i;2,1,7,1ts,i;\
1,-1,7,1tt,i;1,-4,-3,1tu,i;1,-1,-5,1tv,i;1,-8,-3,1tw,i;1,-1,-6,1tx,i;1,1,-5,1ty,i;1,0,-4,1tz,i;1,-3,-8,1u0,i;\
2,6,p,1u1,i;2,3,1,1u2,i;1,-1,5,1u3,i;1,-5,-1,1u4,i;1,-5,-5,1u5,i;1,-8,8,1u6,i;1,1,3,1u6,i;1,0,7,1u7,i;\
2,l,1,1u8,i;1,4,-5,1u9,i;1,-6,6,1ua,i;1,-3,5,1ub,i;1,-4,-2,1uc,i;1,-5,-6,1ud,i;1,3,8,1ue,i;1,-7,0,1uf,i;\
1,j,-b,1ug,i;1,1,-3,1uh,i;1,-8,7,1ui,i;2,5,-5,1uj,i;1,0,5,1uk,i;1,-7,-5,1ul,i;8,a,8,1um,i;1,1,2,1un,i;\
4,-3,6,1uo,i;5,0,c,1up,i;2,0,-7,1uq,i;8,7,-a,1ur,i;1,-1,3,1us,i;1,1,4,1ut,i;6,-m,b,1uu,i;2,6,4,1uv,i;\
1,-1,-2,1uw,i;1,-a,8,1ux,i;1,6,-6,1uy,i;7,-2,-6,1uz,i;1,0,-5,1v0,i;1,-4,2,1v1,i;1,0,-4,1v2,i;1,-7,-2,1v3,i;\
1,6,-1,1v4,i;5,b,p,1v5,i;1,5,-3,1v6,i;1,0,5,1v7,i;1,0,4,1v8,i;1,5,0,1v9,i;1,4,-1,1va,i;3,-2,d,1vb,i;2,-2,g,1vc,i;\
1,-4,4,1vd,i;1,3,3,1ve,i;1,-3,2,1vf,i;1,-1,-a,1vg,i;1,4,g,1vh,i;5,c,-16,1vi,i;1,4,8,1vj,i;2,3,3,1vk,i;\
1,-5,5,1vl,i;4,-4,e,1vm,i;1,9,-a,1vn,i;1,-3,6,1vo,i;1,-6,-4,1vp,i;1,a,8,1vq,i;2,0,8,1vr,i;1,5,-7,1vs,i;\
1,-2,a,1vt,i;1,2,-3,1vu,i;1,3,2,1vv,i;2,5,-2,1vw,i;1,-1,-5,1vx,i;13,-1k,-1z,1vy,i;1,-4,0,1vz,i;1,0,-5,1w0,i;\
1,-1,-1,1w1,i;1,0,-3,1w2,i;2,-1,-4,1w3,i;2,3,1,1w4,i;2s,3,1d,1w5,i;v,-3,7,1w6,i;1,-2,-6,1w7,i;1,-7,9,1w8,i;\
1,-3,2,1w9,i;1,6,-b,1wa,i;1,-1,4,1wb,i;1,-3,8,1wc,i;1,-2,-6,1wd,i;70,35,-4a,1we,k;1,0,-1,1we,k;1,-1,-1,1we,k;\
1,1,-1,1we,k;1,1,0,1we,k;1,1,0,1we,k;1,0,2,1we,k;2,-3,2,1we,k;2,4,-b,1we,k;1,0,0,1we,k;1,0,0,1we,k;5,-3,a,1we,k;\
1,1,-2,1we,k;3,0,0,1we,k;1,-1,2,1we,k;2,0,0,1we,k;3,0,0,1we,k;4,0,0,1we,k;1,0,1,1we,k;2,0,-1,1we,k;2,0,0,1we,k;\
1,3,-3,1we,k;1,-6,1,1we,k;2,3,2,1we,k;1,-3,-3,1we,k;1,3,3,1we,k;2,1,2,1we,k;1,-3,-6,1we,k;1,7,0,1we,k;\
1,-5,-2,1we,k;1,2,-1,1we,k;1,2,2,1we,k;1,0,5,1we,k;1,-1,3,1we,k;1,2,-4,1we,k;1,-6,6,1we,k;2,0,-b,1we,k;\
2,4,6,1we,k;1,6,4,1we,k;2,0,0,1we,k;3,-9,-4,1we,k;1,3,-6,1we,k;6,-3,6,1we,k;1,1,-2,1we,k;3,0,0,1we,k;\
1,-1,2,1we,k;5,1,-2,1we,k;1,0,0,1we,k;4,0,0,1we,k;1,0,0,1we,k;1,-1,2,1we,k;1,0,0,1we,k;2,0,0,1we,k;1,0,0,1we,k;\
1,1,-2,1we,k;1,0,0,1we,k;3,0,0,1we,k;2,-1,2,1we,k;1,1,-2,1we,k;3,3,-6,1wf,k;1,0,-3,1wg,k;1,1,0,1wh,k;\
1,1,3,1wi,k;1,2,-1,1wj,k;1,1,-2,1wk,k;1,-2,-1,1wl,k;1,-3,1,1wm,a;3,6,-5,1wn,k;1,0,2,1wo,k;1,-3,-1,1wp,k;\
1,0,-1,1wq,k;2,-7,p,1wr,k;1,0,-1,1ws,k;3,-1,1,1wt,k;1,0,-1,1wu,k;1,-1,1,1wv,k;1,-2,3,1ww,k;1,1,-6,1wx,k;\
1,0,2,1wy,k;1,-2,2,1wz,k;5,-3,4,1x0,k;1,0,3,1x1,k;1,2,-k,1x2,k;1,-3,1,1x3,k;1,0,2,1x4,k;6,9,-a,1x5,k;\
1,-4,4,1x6,k;9,a,7,1x7,k;1,2,-3,1x8,k;1,3,-1,1x9,k;1,0,-3,1xa,k;1,-2,1,1xb,k;1,2,-4,1xc,k;1,0,-4,1xd,k;\
4,2,3,1xe,k;2,3,-2,1xf,k;1,-3,-1,1xg,k;1,0,-5,1xh,k;6,-1,d,1xi,k;1,2,-2,1xj,k;1,2,-1,1xk,k;1,2,0,1xl,k;\
5,-2,8,1xm,k;1,-2,-5,1xn,k;1,2,1,1xo,k;2,-3,4,1xp,k;1,-2,1,1xq,k;2,7,-c,1xr,k;5,1,6,1xs,k;1,1,2,1xt,k;\
1,2,-2,1xu,k;1,1,-3,1xv,k;1,1,3,1xw,k;1,0,4,1xx,k;3,b,9,1xy,l;1,-2,0,1xy,l;2,0,3,1xy,l;4,2,1,1xy,l;1,-1,-3,1xy,l;\
4,-3,-3,1xz,l;1,0,-a,1y0,l;1,3,-1,1y1,l;1,-1,-6,1y2,l;1,1,3,1y3,l;1,-4,-1,1y4,l;1,-1,3,1y5,l;1,1,-6,1y6,l;\
3,3,f,1y7,l;1,-2,-3,1y8,l;1,3,0,1y9,l;1,1,-3,1ya,l;1,3,-2,1yb,l;2,2,4,1yc,l;3,-3,3,1yd,l;1,2,3,1ye,l;\
1,3,-1,1yf,l;1,-5,7,1yg,l;1,2,1,1yh,l;1,-1,-2,1yi,l;3,-4,6,1yj,l;1,3,0,1yk,l;1,2,1,1yl,l;1,1,-4,1ym,l;\
1,2,-2,1yn,l;2,-a,-2,1yo,k;1,-1,2,1yp,k;1,0,-2,1yq,k;1,-1,1,1yr,k;4,0,5,1ys,m;1,1,2,1yt,m;1,-2,2,1yu,m;\
1,0,3,1yv,m;4,-1,7,1yw,m;1,2,2,1yx,l;1,1,-2,1yy,l;1,3,-2,1yz,l;1,1,-4,1z0,l;1,-8,a,1z1,m;1,0,4,1z2,m;\
1,2,8,1z3,m;1,1,3,1z4,m;1,0,2,1z5,m;1,-1,1,1z6,m;3,0,2,1z7,m;1,0,3,1z8,m;1,-1,2,1z9,m;6,-1,5,1za,m;5,0,-1,1za,m;\
h,-i,-1n,1zb,k;1,-2,5,1zc,k;1,-2,-3,1zd,k;1,0,1,1ze,k;1,0,3,1zf,k;1,0,5,1zg,k;1,-1,4,1zh,k;1,5,-8,1zi,k;\
1,0,6,1zj,k;1,2,-3,1zk,k;1,-2,1,1zl,k;2,-1,5,1zm,k;1,-1,-6,1zn,k;2,-1,-1,1zo,k;3,-4,8,1zp,k;2,2,4,1zq,k;\
8,-4,1,1zr,k;1,-2,1,1zs,k;1,5,-3,1zt,k;3,-3,5,1zu,k;5,-7,2,1zv,k;2,-1,3,1zw,k;2,5,-1,1zx,k;1,0,-3,1zy,k;\
7,g,-4,1zz,k;1,-1,6,200,k;1,-2,0,201,k;1,2,4,202,m;1,-2,0,203,m;1,0,2,204,m;3,-1,5,205,m;2,-1,-3,206,m;\
1,-1,-2,207,m;7,2,8,208,m;1,-1,2,209,m;1,0,-3,20a,m;2,-3,-5,20b,m;2,-1,3,20c,m;o,8,-o,20d,k;1,2,-1,20d,k;\
2,0,0,20d,k;1,0,4,20d,k;1,-3,2,20d,k;1,0,-8,20d,k;2,3,-2,20d,k;1,0,a,20d,k;3,3,-a,20e,k;1,-1,-2,20f,k;\
1,2,-3,20g,k;1,1,-4,20h,k;1,2,1,20i,k;2,-b,m,20j,k;3,6,-k,20k,k;1,-2,2,20l,k;2,0,-4,20m,k;1,-2,3,20n,k;\
1,-1,-4,20o,k;1,5,1,20p,k;1,2,-3,20q,k;e,0,e,20r,k;2,1,-3,20s,k;3,a,-6,20t,k;3,-7,6,20u,k;1,2,0,20v,k;\
1,-3,3,20w,k;1,2,-7,20x,k;1,-3,-9,20y,l;1,2,2,20z,l;2,-2,b,210,k;1,0,-3,211,k;1,1,-2,212,k;1,4,1,213,k;\
1,0,4,214,k;1,1,-6,215,k;1,2,3,216,k;1,-5,-4,217,k;1,4,6,218,k;1,0,3,219,k;1,-1,3,21a,k;1,-1,4,21b,k;\
3,-6,-4,21c,k;1,-3,-1,21d,k;2,3,5,21e,k;1,5,-5,21f,k;1,4,7,21g,k;1,-2,1,21h,k;1,-5,-5,21i,k;1,0,3,21j,k;\
3,-b,-3,21k,k;1,-1,4,21l,k;1,-2,-2,21m,k;2,1,3,21n,k;1,0,3,21o,k;1,-1,5,21p,k;1,-1,-6,21q,k;3,-3,5,21r,k;\
1,-1,-1,21s,k;1,-2,3,21t,k;1,5,2,21u,k;1,-8,4,21v,k;1,-1,-2,21w,k;1,-1,-2,21x,k;1,7,0,21y,k;1,h,-1,21z,m;\
1,0,0,21z,m;1,0,0,21z,m;1,0,0,21z,m;2,4,6,220,m;1,2,-3,221,m;1,2,2,222,m;1,-1,5,223,m;1,-7,-a,21z,m;1,0,0,21z,m;\
2,-1,7,224,m;2,1,7,225,m;8,-3,-e,226,m;1,-2,-3,227,k;1,7,-4,228,m;1,1,-5,229,m;1,2,-2,22a,m;6,-2,b,22b,m;\
3,2,4,22c,m;1,0,-4,22d,m;1,1,-4,22e,m;5,-a,-4,22f,k;1,1,4,22g,k;1,1,-3,22h,k;1,1,0,22i,k;1,0,5,22j,m;\
1,-1,0,22k,m;1,2,-2,22l,k;4,2,b,22m,m;1,-1,6,22n,m;1,2,1,22o,m;1,1,0,22p,m;1,0,2,22q,m;2,4,2,22r,m;2,-5,2,22s,m;\
1,0,2,22t,m;3,3,-2,22u,m;1,-3,5,22v,m;1,3,1,22w,m;4,-5,-2,22x,m;2,1,5,22y,m;1,4,1,22z,m;1,-2,4,230,m;\
1,-5,-6,231,m;1,2,0,232,m;1,-6,-2,233,m;3,3,h,234,m;1,0,-4,235,m;1,4,6,236,m;1,-4,-d,237,m;1,2,0,238,m;\
1,2,2,239,m;1,-3,2,23a,m;1,1,5,23b,m;1,-4,-2,23c,m;1,-1,-1,23d,m;1,6,b,23e,m;2,1,-2,23f,m;1,1,-3,23g,m;\
1,1,-2,23h,m;1,0,-3,23i,m;1,3,-3,23j,m;1,-1,2,23k,m;1,1,-4,23l,m;1,-8,f,23m,m;1,-g,-22,23n,k;2,2,3,23o,k;\
1,-3,1,23p,k;1,1,2,23q,k;1,0,4,23r,k;1,-2,-3,23s,k;1,-3,8,23t,k;1,-7,4,23u,k;2,8,-9,23v,k;3,0,0,23v,k;\
1,-3,4,23w,k;1,5,-2,23x,k;1,-4,-3,23y,k;1,-2,1,23z,k;1,-4,0,240,k;2,5,9,241,k;3,1,1,241,k;1,-2,-4,242,k;\
1,-1,-2,243,k;1,-1,3,244,k;1,-1,-3,245,k;3,-2,a,246,k;2,1,-1,247,k;1,-1,-5,248,k;1,0,-3,249,k;1,1,a,24a,k;\
1,1,6,24b,k;1,-1,0,24c,k;1,2,5,24d,j;2,-6,-g,24e,j;5,0,3,24f,j;1,0,4,24g,j;1i,9,-t,24h,k;2,2,-2,24i,k;\
1,-4,2,24j,k;1,0,3,24k,k;2,-2,2,24l,k;1,-1,3,24m,k;1,-1,2,24n,k;4,-1,3,24o,k;1,-1,3,24p,k;1,0,3,24q,k;\
1,-2,b,24r,j;1,1,4,24s,j;1,-4,6,24t,j;1,-3,6,24u,j;4,5,-4,24v,j;1,-2,5,24w,j;2,5,-7,24x,j;1,2,5,24y,j;\
1,1,-3,24z,j;3,-4,-4,250,j;2,1,-3,251,j;1,0,-3,252,j;1,1,-3,253,j;1,0,8,254,j;2,-2,5,255,j;1,1,3,256,j;\
1,-1,2,257,j;1,0,-9,250,j;a,-j,8,258,n;1,-g,-f,259,f;1,k,a,25a,n;1,2,8,25b,n;1,-3,-4,25c,n;1,-3,5,25d,n;\
1,-3,-1,25e,n;1,a,3,25f,n;1,-4,4,25g,n;1,-1,-a,25c,n;3,-9,4,25h,n;3,3,7,25i,n;1,-4,2,25j,n;1,-6,-4,25k,n;\
5,9,-a,25l,n;1,-3,2,25m,n;1,2,-4,25n,n;1,0,-3,25o,n;2,-3,5,25p,n;5,-2,-3,25q,n;1,-6,-5,25r,n;1,7,2,25s,n;\
g,z,-17,25t,k;2,3,-1,25u,k;1,-2,0,25v,k;1,-6,9,25w,k;1,-3,6,25x,k;1,-1,4,25y,g;1,0,1,25z,g;1,-1,3,260,g;\
2,6,-h,261,k;5,0,-3,262,k;1,-3,2,263,k;4,0,5,264,k;4,-3,-1,265,k;1,-2,2,266,k;7,2,5,267,g;1,0,-3,268,k;\
1,-2,3,269,g;1,1,5,26a,g;1,-3,-4,26b,g;4,-2,2,26c,g;1,-4,2,26d,g;1,-3,4,26e,g;1,-3,-4,26f,g;1,6,8,26g,g;\
1,-5,2,26h,g;1,9,-4,26i,g;1,3,-4,26j,g;2,-a,-6,26k,g;3,b,b,26l,g;1,2,3,26m,g;1,-4,6,26n,g;1,5,-3,26o,g;\
1,0,5,26p,g;1,-7,-5,26q,g;1,-7,3,26r,g;4,b,1,26s,g;1,0,2,26t,g;1,-1,3,26u,g;1,-1,3,26v,n;1,-1,5,26w,j;\
1,-1,-4,26x,n;1,-1,1,26y,n;4,2,7,26z,j;1,2,6,270,j;1,-6,1,271,n;3,-6,1,272,j;1,a,4,273,j;1,-e,c,274,j;\
1,c,-4,275,j;1,2,-2,276,j;1,-3,-3,277,j;1,-1,-1,278,j;1,-1,0,279,j;1,2,4,27a,j;1,-7,6,27b,j;1,0,9,274,j;\
1,3,-2,27c,j;1,-1,-2,27d,j;1,3,-5,27e,j;2,2,3,27f,j;1,-3,1,27g,j;1,-2,-6,27h,j;1,1,0,27i,j;1,2,0,27j,j;\
1,-6,-6,27k,j;1,5,1,27l,j;3,u,-2d,27m,k;1,0,0,27m,k;1,-3,2,27n,k;1,-1,0,27o,k;1,-2,0,27p,a;1,0,2,27q,k;\
1,2,1,27r,k;1,-4,-2,27s,k;1,-1,-2,27t,k;1,-1,2,27u,k;1,-3,4,27v,k;1,1,-7,27w,k;1,2,-1,27x,k;1,-1,8,27y,k;\
1,-2,4,27z,k;1,5,-d,280,a;1,1,0,281,a;1,1,-1,282,a;1,-1,-2,283,a;6,-8,i,284,k;1,0,-3,285,k;6,2,-5,286,k;\
1,-1,-4,287,k;1,-2,3,288,k;8,5,b,289,k;9,e,-f,28a,k;1,-2,3,28b,k;1,1,-5,28c,k;1,2,1,28d,k;1,1,-2,28e,k;\
1,0,-5,28f,a;1,-1,3,28g,a;5,-3,1,28h,a;2,-2,1,28i,a;1,-2,0,28j,a;1,-1,0,28k,a;1,3,-3,28l,a;x,5,2s,28m,j;\
1,0,2,28m,j;3,0,0,28m,j;2,0,0,28m,j;1,0,0,28m,j;1,2,1,28m,j;2,0,-2,28m,j;1,-3,3,28m,j;1,0,-4,28m,j;1,1,2,28m,j;\
1,-1,-4,28m,j;1,0,-3,28m,j;1,3,a,28m,j;4,-2,-3,28m,j;1,0,0,28m,j;2,0,0,28m,j;1,0,0,28m,j;2,0,0,28m,j;\
1,0,0,28m,j;1,0,0,28m,j;1,0,0,28m,j;1,1,-7,28n,j;2,1,2,28o,j;1,1,d,28p,j;1,-1,0,28q,j;1,0,5,28r,o;1,1,0,28s,j;\
1,-2,-7,28t,o;1,0,5,28u,o;4,-2,-5,28v,o;1,-1,4,28w,o;1,1,2,28x,o;6,-9,-9,28y,p;2,7,-5,28z,o;1,0,4,290,o;\
1,-2,-2,291,p;1,1,5,292,o;1,-1,3,293,o;1,-8,-9,294,p;1,-1,9,295,p;4,c,-b,296,o;1,-2,-1,297,o;1,-2,-2,298,o;\
10,2,-3,299,o;2,1,-1,299,o;1,-4,-5,29a,o;1,1,6,29b,o;1,-3,-7,29c,o;2,-3,6,29d,o;1,3,7,29e,p;4,5,-b,29f,o;\
1,-1,-5,29g,j;1,-2,-2,29h,j;1,-1,3,29i,j;1,6,-3,29j,j;6,-4,-4,29k,j;1,2,2,29l,j;2,-5,0,29m,j;1,2,-2,29n,j;\
1,-3,5,29o,j;21,a,8,29p,j;1,0,-1,29p,j;2,1,-5,29q,j;1,1,8,29r,j;1,2,0,29s,j;7,-2,-3,29t,j;1,5,1,29u,m;\
1,4,-6,29v,m;1,-1,0,29w,m;1,1,3,29x,m;1,-2,-6,29y,m;3,-1,7,29z,m;3,0,-4,2a0,m;2,-1,8,2a1,m;5,-8,-9,2a2,j;\
1,-2,3,2a3,j;9,5,-8,2a4,j;2,-1,-2,2a5,j;1,0,-2,2a6,j;1,1,4,2a7,j;1,1,3,2a8,j;1,1,4,2a9,j;1,0,-a,2aa,j;\
1,-4,3,2ab,j;1,2,-3,2ac,j;1f,3,r,2ad,j;1,-1,1,2ad,j;3,1,-5,2ae,j;1,2,7,2af,j;1,0,-2,2ag,m;2,1,-5,2ah,j;\
4,-1,0,2ai,j;1,3,-2,2aj,j;1,1,2,2ak,m;1,0,3,2al,m;5,-2,6,2am,m;2,3,-5,2an,m;1,-5,6,2ao,j;2,2,-5,2ap,m;\
1,-2,7,2aq,m;1,-1,-1,2ar,j;21,0,4,2as,j;1,0,0,2as,j;1,-1,-6,2at,j;1,0,3,2au,j;1,0,4,2av,j;1,-1,4,2aw,o;\
5,-1,0,2ax,o;1,-5,2,2ay,o;2,1,-1,2az,p;9,7,-2,2b0,j;1,1,3,2b1,j;1,-2,3,2b2,j;1,0,-2,2b3,j;1,-1,0,2b4,o;\
1,-1,-1,2b5,o;1,0,5,2b6,o;2,1,2,2b7,j;4,-3,1,2b8,j;1,-2,-1,2b9,j;1,-2,-2,2ba,j;1,-1,-3,2bb,j;5,5,3,2bc,j;\
1,-3,2,2bd,j;1,-2,2,2be,j;1,2,-6,2bf,j;5,-3,-4,2bg,j;1,-1,6,2bh,j;1,0,-8,2bi,j;1,-1,-1,2bj,j;9,-1,6,2bk,j;\
1,-1,-4,2bl,j;1,-4,-1,2bm,j;1,-5,-3,2bn,j;1,2,0,2bo,j;1,-1,-3,2bp,j;1,-1,-4,2bq,j;1,-3,6,2br,j;1,-4,-1,2bs,j;\
1,0,-2,2bs,j;1,1,-1,2bt,j;1,3,-1,2bu,j;2,-8,1,2bv,j;1,-3,5,2bw,j;1,-2,-1,2bx,j;1,1,-6,2by,j;1,1,3,2bz,j;\
6,a,8,2c0;1,2,2,2c1;1,-3,-5,2c2;1,4,4,2c3;2,-9,-2,2c4;1,b,0,2c5;1,-4,-1,2c6;1,1,3,2c7;1,-5,-4,2c8;1,-9,4,2c9;\
1,-1,-4,2ca;1,5,7,2cb;1,6,-2,2cc;2,s,-1f,2cd,j;1,2,0,2cd,j;1,2,2,2ce,m;1,2,2,2cf,m;1,1,0,2cg,m;2,-2,-9,2ch,m;\
1,2,-4,2ci,m;1,-1,2,2cj,m;4,-4,9,2ck,j;2,2,4,2cl,m;1,-1,3,2cm,m;2,5,-2,2cn,m;6,-7,-3,2co,j;1,0,2,2cp,j;\
1,0,3,2cq,j;1,2,2,2cr,j;1,-1,3,2cs,j;5,-3,-e,2ct,m;1,-4,-2,2cu,j;1,-1,-3,2cv,j;1,5,3,2cw,m;1,-1,5,2cx,j;\
6,4,-9,2cy,m;1,1,1,2cz,m;2,1,-3,2d0,m;1,-2,-2,2d1,m;1,2,-2,2d2,m;1,2,0,2d3,m;4,-4,a,2d4,j;1,2,-1,2d5,m;\
1,1,1,2d6,m;1,1,2,2d7,m;1,1,-2,2d8,m;6,0,4,2d9,m;3,3,1,2da,m;8,-c,-7,2db,m;s,-6,6,2dc,j;1,3,0,2dd,j;2,-2,4,2de,j;\
2,-3,-4,2df,j;1,0,-3,2dg,j;1,1,6,2dh,j;4,-2,-a,2di,j;1,2,-2,2dj,j;1,-5,4,2dk,j;1,2,5,2dl,j;5,-2,3,2dm,j;\
1,2,1,2dn,j;1,-2,-6,2do,j;8,-3,2,2dp,j;1,0,5,2dq,j;2,0,4,2dr,j;9,-5,-3,2ds,j;1,2,5,2dt,j;7,-5,1,2du,j;\
1,3,7,2dv,j;1,0,-7,2dw,j;3,-4,4,2dx,j;1,-2,3,2dy,j;1,3,4,2dz,j;1,1,5,2e0,j`,
};

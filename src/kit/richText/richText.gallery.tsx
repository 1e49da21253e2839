import { RichText } from './RichText';

const news = `
  <h2>Vernieuwde parkzone opent in het voorjaar</h2>
  <p>De werken aan het <strong>stadspark</strong> zijn <em>bijna</em> klaar. Op
  <a href="https://www.korvaal.example/park">de pagina over het park</a> lees je wat er verandert.<br></p>
  <p></p><p><br></p><img src="https://www.korvaal.example/park.jpg"><hr>
  <p>Nieuw is dat het park <mark>elke dag tot 22 uur open is, ook in de winter en op feestdagen</mark>.</p>
  <ul><li>een speeltuin</li><li><p>een hondenweide met een wel heel lange uitleg die over meerdere regels loopt</p></li><li></li></ul>
  <ol><li>Schrijf je in.<ol><li>met je gegevens</li><li>met een code</li></ol></li><li>Kom langs.</li></ol>
  <blockquote>Het park wordt weer van iedereen.</blockquote>
  <p>Gebruik de code <code>PARK26</code>. <font color="red">Tot dan!</font><o:p> Het parkteam</o:p></p>
  <script>document.title = 'x'</script><select><option>Kies</option></select>`;

export default [
  {
    title: 'Gewone tekst',
    render: () => <RichText>Je krijgt binnen vijf werkdagen antwoord op je vraag.</RichText>,
  },
  { title: 'HTML', render: () => <RichText source={{ html: news }} /> },
  {
    title: 'HTML als inleiding',
    render: () => (
      <RichText modIntro source={{ html: '<p>Vanaf <b>1 maart</b> kan iedereen er weer terecht.</p>' }} />
    ),
  },
];
